import { useEffect, useRef, useState } from 'react';

import { Strings } from '@/i18n';
import { keepLocalUpdates } from '@/services/response/localUpdates';
import type { AppAction } from '@/store/createReducer';

import { type Loadable, useLoad } from './useLoad';

export interface FetchResult<R> extends Loadable {
  /** Missing until it has loaded, after a failed load, and if the response is empty. */
  data: NonNullable<R> | undefined;
  /** Identifies the request, to tell one record from the next. */
  requestKey: string;
  /**
   * Shows a saved change without reloading. The change also survives a reload whose response omits the changed
   * fields.
   */
  change: (next: (held: NonNullable<R>) => R) => void;
}

interface OwnReply<R> extends FetchResult<R> {
  /**
   * Replaces the data with a newer response to the same request that was loaded in another way, such as in the
   * background.
   */
  renew: (newest: R) => void;
}

/** Text in place of a value that isn't there: it is still loading, or unknown because loading has failed. */
export const unknownText = ({ state }: Pick<FetchResult<unknown>, 'state'>) =>
  Strings.common[state === 'loading' ? 'loading' : 'notKnown'];

type Answer<R> = (reply: R) => void;

/** Action whose `onSuccess` callback gets the response. */
export type FetchAction<R> = AppAction<{ onSuccess?: Answer<R> | null }>;

interface Options extends NonNullable<Parameters<typeof useLoad>[1]> {
  /**
   * Identifies the record if several different requests can load it: the data then stays until the new response
   * arrives.
   */
  about?: string;
}

/**
 * Loads data and keeps it in the screen: `useFetch(getSalaryMonth(thang, nam))`, or
 * `useFetch<VPSDetailReply>(answer => …)` for action creators that need the callback as an argument. As soon as
 * the request changes, the old data is gone.
 */
export function useFetch<R>(
  ask: FetchAction<R> | undefined | ((answer: Answer<R>) => AppAction | undefined),
  { about, ...options }: Options = {},
): OwnReply<R> {
  /** `came` is the response as received; `reply` also has the changes saved since. */
  const [held, setHeld] = useState<{ question: string; came: R; reply: R }>();
  const renewed = (came: R, now: NonNullable<typeof held>) => ({
    question,
    came,
    reply: keepLocalUpdates(came, now.came, now.reply),
  });
  const answer: Answer<R> = came =>
    setHeld(now => (now?.question === question ? renewed(came, now) : { question, came, reply: came }));
  const action =
    typeof ask === 'function'
      ? ask(answer)
      : ask && { ...ask, payload: { ...ask.payload, onSuccess: answer } };
  const question = about ?? JSON.stringify(action) ?? '';
  const { reload, state, outdate } = useLoad(action, options);
  const readNow = useRef(reload);
  useEffect(() => {
    readNow.current = reload;
  });
  return {
    data: held?.question === question ? (held.reply ?? undefined) : undefined,
    state,
    // Always reloads with the latest request, even if the caller has kept this function from an earlier render.
    reload: () => void readNow.current(),
    requestKey: question,
    renew: newest => setHeld(now => (now?.question === question ? renewed(newest, now) : now)),
    change: next => {
      setHeld(now =>
        now?.question === question && now.reply != null ? { ...now, reply: next(now.reply) } : now,
      );
      outdate();
    },
  };
}
