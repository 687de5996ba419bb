import type { AxiosResponse } from 'axios';
import type { SagaGenerator } from 'typed-redux-saga';

import { call } from '@/store/effects';
import { answer } from '@/store/workers';
import { asList, type Told } from '@/utils/common';

import type { WithData } from './withData';

/** The steps of workers that read a list for who asked, and keep nothing: `sliceWorker(HrmSlice, handOverResults(services.getPage))`. */
export const handOverResults = <D, T>(ask: (data: D) => Promise<AxiosResponse<{ results: Told<T> }>>) =>
  function* ({ data, onSuccess, onEndLoading }: WithData<D, readonly T[]>): SagaGenerator<void> {
    try {
      const reply = yield* call(ask, data);
      answer(onSuccess, asList(reply.data.results));
    } finally {
      answer(onEndLoading);
    }
  };
