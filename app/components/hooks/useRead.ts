import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { changesOf } from '@/store/ends';

import { useNoteOutdated } from '../unsaved/outdated';
import { useAsk } from './useAsk';
import { useShown } from './useShown';

/** "unasked": the question isn't known yet, as where another choice comes first. */
export type ReadState = 'unasked' | 'loading' | 'loaded' | 'failed';

/** How something is read, for what shows it or offers it: `useRead` and `useReply` give it. */
export interface Reading {
  state: ReadState;
  reload: () => void;
}

/** With what has come: that stays known while it is read again, and where that fails. */
export interface ReadRows extends Reading {
  reply?: unknown;
}
export const isKnown = ({ reply, state }: ReadRows) => reply !== undefined || state === 'loaded';

interface Options {
  /** Off where coming back shows nothing new: then it is read again only if it isn't there yet. */
  reloads?: boolean;
  /** What is there is read anew, without the user's asking. */
  onReload?: () => void;
}

/**
 * What a screen reads, from its opening on: anew when the question changes, when a notification leads to the screen
 * again and when the user comes back to it.
 */
export function useRead(asked: AppAction | undefined, { reloads = true, onReload }: Options = {}) {
  const focused = useIsFocused();
  const isShown = focused || !reloads;
  const ask = useAsk(isShown);
  // Callbacks aren't written: an action made anew at each drawing is the same question.
  const question = asked && JSON.stringify(asked);
  const reading = useRef<string>(undefined);
  const screen = useRoute();
  const { params } = screen;
  /** What the screen shows, and how many changes it had sent when that was asked for. */
  const seen = useRef<{ question?: string; changes: number }>(undefined);
  const [isOutdated, setOutdated] = useState(false);
  const [answer, setAnswer] = useState<{ question?: string; params?: object; well: boolean }>();
  // What the screen has needs no question; should it go, it is asked for again.
  if (!question && answer) setAnswer(undefined);
  const told = answer?.question === question ? answer : undefined;
  const state: ReadState = !question ? 'unasked' : !told ? 'loading' : told.well ? 'loaded' : 'failed';

  /** Asks the question, or for more of its answer, such as the next page. */
  const read = async (more?: AppAction) => {
    reading.current = question;
    const before = changesOf(screen);
    // Another try after a failure is seen to load.
    if (!more) setAnswer(held => (held?.well ? held : undefined));
    const well = await ask(more ?? asked);
    if (well === undefined) return undefined;
    reading.current = undefined;
    if (well && !more) seen.current = { question, changes: before };
    // A change may have asked for it just before its own end.
    const shown = seen.current?.question === question ? seen.current : undefined;
    setOutdated(!well && shown !== undefined && shown.changes < changesOf(screen));
    // Where the next page fails, those before are still there.
    setAnswer(held => (more && !well && held?.question === question ? held : { question, params, well }));
    return well;
  };
  /** Without the user's asking. */
  const refresh = () => {
    if (state === 'loaded') onReload?.();
    void read();
  };

  const open = useEffectEvent(() => {
    // What was asked meanwhile would take the place of what is here.
    const isGoing = reading.current !== undefined && reading.current !== question;
    const isHere = state === 'loaded' && answer?.params === params && !isGoing;
    // One that was left running goes on.
    const isComing = !reloads && question !== undefined && reading.current === question;
    if (reloads || !(isHere || isComing)) refresh();
  });
  useEffect(() => {
    if (focused) open();
  }, [focused, question, params]);

  const refreshShown = useShown(refresh, isShown);
  useNoteOutdated(isOutdated, refresh);

  return {
    state,
    reload: () => void read(),
    /** The next page: resolves as `useAsk` does. */
    readNext: (next: AppAction) => read(next),
    /** Something has been stored: a reply on its way may date from before, so another is asked for. */
    outdate: () => {
      if (reading.current !== undefined) refreshShown.current?.();
    },
  };
}
