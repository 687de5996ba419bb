import { useEffect, useRef, useState } from 'react';

import { Strings } from '@/i18n';
import { keepLocalUpdates } from '@/services/response/localUpdates';
import type { AppAction } from '@/store/createReducer';

import { type Loadable, useLoad } from './useLoad';

export interface FetchResult<R> extends Loadable {
  /** Missing until it has come, after a failed load, and where the back end has nothing to tell. */
  data: NonNullable<R> | undefined;
  /** What was asked, to tell one record from the next. */
  requestKey: string;
  /** What has been stored since shows without another read, and after one that doesn't tell it. */
  change: (next: (held: NonNullable<R>) => R) => void;
}

interface OwnReply<R> extends FetchResult<R> {
  /** The same question was answered beside this, as by a read without a busy sign. */
  renew: (newest: R) => void;
}

/** What stands in place of a single value of a reply that isn't there: nobody knows yet whether there is one. */
export const unknownText = ({ state }: Pick<FetchResult<unknown>, 'state'>) =>
  Strings.common[state === 'loading' ? 'loading' : 'notKnown'];

type Answer<R> = (reply: R) => void;

/** An action that tells who has sent it something. */
export type FetchAction<R> = AppAction<{ onSuccess?: Answer<R> | null }>;

interface Options extends NonNullable<Parameters<typeof useLoad>[1]> {
  /** What the reply is about, where it can be asked for in several ways: it stays until the new one has come. */
  about?: string;
}

/**
 * A reply that the screen itself keeps: `useFetch(getSalaryMonth(thang, nam))`, or `useFetch<Slip>(answer => …)` for
 * creators that have to be told whom to answer. It belongs to what was asked: as soon as the question changes there
 * is none.
 */
export function useFetch<R>(
  ask: FetchAction<R> | undefined | ((answer: Answer<R>) => AppAction | undefined),
  { about, ...options }: Options = {},
): OwnReply<R> {
  /** `came` is the reply without what has been stored since. */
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
    // Asks for what is in question by then, also where it was kept for later.
    reload: () => readNow.current(),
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
