import { useCallback, useEffect, useRef } from 'react';

import type { AppAction } from '@/store/createReducer';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { abandon } from '@/store/watchers';

import type { FetchAction } from './useFetch';

export type LoadOnDemand = (asked: AppAction | undefined) => Promise<boolean | undefined>;

/**
 * Gives the function with which a screen reads something, such as what a scanned code stands for. It resolves in
 * any case: to true when the reply has come, false after a failure, undefined where another question came after it
 * or the screen was left. On a poor network a read nobody waits for could hang for a minute, and all that time
 * cover the next screen with the busy sign they share.
 */
export function useLoadOnDemand(waits = true): LoadOnDemand {
  const running = useRef<AppAction>(undefined);
  const giveUp = useCallback(() => {
    if (running.current) dispatch(abandon(running.current));
    running.current = undefined;
  }, []);
  useEffect(() => giveUp, [waits, giveUp]);
  return useCallback(
    async (asked: AppAction | undefined): Promise<boolean | undefined> => {
      giveUp();
      if (!asked) return undefined;
      // One of its own: the same question asked again is another one.
      const action = { ...asked, asker: running };
      running.current = action;
      const well = await dispatchAndWait(action);
      if (running.current !== action) return undefined;
      running.current = undefined;
      return well;
    },
    [giveUp],
  );
}

/** The same for what is needed at once: gives the reply itself, or nothing where none has come. */
export function useFetchOnDemand() {
  const ask = useLoadOnDemand();
  return async <R>(question: FetchAction<R>) => {
    let reply: R | undefined;
    const onSuccess = (held: R) => {
      reply = held;
    };
    await ask({ ...question, payload: { ...question.payload, onSuccess } });
    return reply;
  };
}
