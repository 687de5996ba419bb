import { useEffect, useRef, useState } from 'react';

import { Strings } from '@/i18n';
import type { AppAction } from '@/store/createReducer';

import { type Reading, useRead } from './useRead';

export interface Reply<R> extends Reading {
  /** Missing until it has come, after a failed load, and where the back end has nothing to tell. */
  reply: NonNullable<R> | undefined;
  /** What was asked, to tell one record from the next. */
  question: string;
  /** What has been stored since shows without another read. */
  change: (next: (held: NonNullable<R>) => R) => void;
}

/** What stands in place of the rows of a reply that has none. */
export const emptyTextOf = ({ reply, state }: Pick<Reply<unknown>, 'reply' | 'state'>) =>
  reply !== undefined || state === 'loaded'
    ? Strings.common.emptyList
    : state === 'failed'
      ? Strings.common.notLoaded
      : '';

/** What stands in place of a single value of a reply that isn't there: nobody knows yet whether there is one. */
export const unknownText = ({ state }: Pick<Reply<unknown>, 'state'>) =>
  Strings.common[state === 'loading' ? 'loading' : 'notKnown'];

/**
 * A reply that the screen itself keeps: `useReply<Slip>(answer => getSalaryMonth(thang, nam, answer))`. It belongs
 * to what was asked: as soon as the question changes there is none.
 */
export function useReply<R>(
  ask: (answer: (reply: R) => void) => AppAction | undefined,
  options?: Parameters<typeof useRead>[1],
): Reply<R> {
  const [held, setHeld] = useState<{ question: string; reply: R | null | undefined }>();
  const action = ask(reply => setHeld({ question, reply }));
  const question = JSON.stringify(action) ?? '';
  const { reload, state, outdate } = useRead(action, options);
  const readNow = useRef(reload);
  useEffect(() => {
    readNow.current = reload;
  });
  return {
    reply: held?.question === question ? (held.reply ?? undefined) : undefined,
    state,
    // Asks for what is in question by then, also where it was kept for later.
    reload: () => readNow.current(),
    question,
    change: next => {
      setHeld(now =>
        now?.question === question && now.reply != null ? { question, reply: next(now.reply) } : now,
      );
      outdate();
    },
  };
}
