import type { SagaGenerator } from 'typed-redux-saga';

import { answer } from '@/store/workers';

/** Actions carry it under different names. */
type End = Partial<Record<'onEndLoading' | 'onFinishLoading' | 'onDone', () => void>>;

/** The steps of a worker, after which who asked hears in any case that it is over. */
export const tellsEnd = <P extends End>(steps: (payload: P) => SagaGenerator<unknown, any>) =>
  function* (payload: P): SagaGenerator<void, any> {
    try {
      yield* steps(payload);
    } finally {
      answer(payload.onEndLoading ?? payload.onFinishLoading ?? payload.onDone);
    }
  };
