import { useCallback, useEffect, useRef } from 'react';

import type { AppAction } from '@/store/createReducer';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { abandon } from '@/store/watchers';

import type { FetchAction } from './useFetch';

export type LoadOnDemand = (asked: AppAction | undefined) => Promise<boolean | undefined>;

/**
 * Returns a function that sends a request, for example to look up a scanned code. It always resolves: to true
 * when the response has arrived, to false after a failure, and to undefined if another request followed or the
 * user has left the screen. Such abandoned requests are cancelled: on a poor network they could hang for a
 * minute, and all that time cover the next screen with the loading indicator.
 * `about` is what the response belongs to, such as the open record or photo: once it changes, a late response is
 * dropped. Pass `useIsFocused()` if it belongs to the visit of the screen.
 */
export function useLoadOnDemand(about?: unknown): LoadOnDemand {
  const running = useRef<AppAction>(undefined);
  const giveUp = useCallback(() => {
    if (running.current) dispatch(abandon(running.current));
    running.current = undefined;
  }, []);
  useEffect(() => giveUp, [about, giveUp]);
  return useCallback(
    async (asked: AppAction | undefined): Promise<boolean | undefined> => {
      giveUp();
      if (!asked) return undefined;
      // A new object for each call, so that a repeated request isn't taken for the first one.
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

/** Returns a function that sends a request and resolves to the response, or to undefined if there is none. */
export function useFetchOnDemand(about?: unknown) {
  const ask = useLoadOnDemand(about);
  return async <R>(question: FetchAction<R>) => {
    let reply: R | undefined;
    const onSuccess = (held: R) => {
      reply = held;
    };
    await ask({ ...question, payload: { ...question.payload, onSuccess } });
    return reply;
  };
}
