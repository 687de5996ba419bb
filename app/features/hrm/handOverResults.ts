import type { AxiosResponse } from 'axios';

import { call } from '@/store/effects';
import { answer } from '@/store/workers';
import { asList, type Told } from '@/utils/common';

import { tellsEnd } from './tellsEnd';
import type { WithData } from './withData';

/** The steps of workers that read a list for who asked, and keep nothing: `sliceWorker(HrmSlice, handOverResults(services.getPage))`. */
export const handOverResults = <D, T>(ask: (data: D) => Promise<AxiosResponse<{ results: Told<T> }>>) =>
  tellsEnd(function* ({ data, onSuccess }: WithData<D, readonly T[]>) {
    const reply = yield* call(ask, data);
    answer(onSuccess, asList(reply.data.results));
  });
