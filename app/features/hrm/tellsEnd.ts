import type { SagaGenerator } from 'typed-redux-saga';

import { answer } from '@/store/workers';

/** The steps of a worker, after which who asked hears in any case that it is over. */
export const tellsEnd = <P extends { onEndLoading?: () => void }>(
  steps: (payload: P) => SagaGenerator<unknown, any>,
) =>
  function* (payload: P): SagaGenerator<void, any> {
    try {
      yield* steps(payload);
    } finally {
      answer(payload.onEndLoading);
    }
  };
