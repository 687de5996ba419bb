import { useEffect, useEffectEvent } from 'react';

import type { PickedFile } from '@/platform/filePicker';
import { AppStore } from '@/store/AppStore';
import { type AppAction, createReducer, named } from '@/store/createReducer';
import { dispatch, perform } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { asText } from '@/utils/common';

/** What is being written to a record, or is on its way there. */
export interface Draft {
  text: string;
  file?: PickedFile;
  sending?: boolean;
  /** When it was first sent: again, corrected or not, it is the same message. */
  tried?: { at: number };
  /** What got no answer, and the newest message that stood in the thread then. */
  unanswered?: { text: string; after: number };
}

/** A message of the thread; the text only where it is the user's own. */
export interface Said {
  id: number;
  text?: string | null;
}

const CHANGED = 'app/components/threads/DRAFT_CHANGED';

/** By record. They wait there until the back end took them, also while other screens are open. */
export const DraftSlice = named(
  'DraftReducer',
  createReducer({} as Record<string, Draft | undefined>, {
    [CHANGED]: (held, { payload }) => ({ ...held, ...payload }),
  }),
);

const empty: Draft = { text: '' };

export const isBlank = ({ text, file }: Draft) => !text.trim() && !file;

const draftOf = <D extends Draft>(key: string) => (AppStore.getState().DraftReducer[key] ?? empty) as D;

export const useDraft = <D extends Draft>(key: string) =>
  (useAppSelector(state => state.DraftReducer[key]) ?? empty) as D;

/** Changes it as it is now. */
export function changeDraft<D extends Draft>(key: string, change: (held: D) => D) {
  const draft = change(draftOf(key));
  // What is written after all was deleted is another message.
  const next = isBlank(draft) ? { ...draft, tried: undefined } : draft;
  dispatch({ type: CHANGED, payload: { [key]: next } });
}

export const dropDraft = (key: string) => dispatch({ type: CHANGED, payload: { [key]: undefined } });

/** What was written while a message was on its way belongs to the next one. */
export function leftAfter<D extends Draft>(held: D, sent: D): D {
  const added = Object.entries(held).filter(([field, value]) => value !== sent[field as keyof D]);
  const text = held.text.startsWith(sent.text) ? held.text.slice(sent.text.length) : held.text;
  return { ...(Object.fromEntries(added) as D), text, sending: false, tried: undefined };
}

/** Gives what was sent once the back end has taken it; until then it stays. */
export async function sendDraft<D extends Draft>(
  key: string,
  sendIt: (draft: D, at: number) => AppAction,
  /** What stands in the thread, for `useTurnedUp`; missing while that isn't known. */
  thread?: readonly Said[],
): Promise<D | undefined> {
  const draft = draftOf<D>(key);
  if (draft.sending || isBlank(draft)) return undefined;
  const tried = draft.tried ?? { at: Date.now() };
  changeDraft(key, held => ({ ...held, sending: true, tried }));
  const isStored = await perform(sendIt(draft, tried.at));
  const after = thread ? Math.max(0, ...thread.map(({ id }) => id)) : Infinity;
  const unanswered = { text: draft.text.trim(), after };
  changeDraft<D>(key, held => (isStored ? leftAfter(held, draft) : { ...held, sending: false, unanswered }));
  return isStored ? draft : undefined;
}

/** What got no answer leaves the field when it turns up in the thread. */
export function useTurnedUp(key: string, thread: readonly Said[] = [], onStored: () => void) {
  const { text, sending, unanswered } = useDraft(key);
  const isIt = (said: Said) => said.id > unanswered!.after && asText(said.text).trim() === unanswered!.text;
  const isStored =
    !sending && text !== '' && unanswered?.text === text.trim() && thread.some(said => isIt(said));
  const leave = useEffectEvent(() => {
    changeDraft(key, held => leftAfter(held, held));
    onStored();
  });
  useEffect(() => {
    if (isStored) leave();
  }, [isStored]);
}

export const holdsDrafts = () =>
  Object.values(AppStore.getState().DraftReducer).some(draft => draft && !isBlank(draft));
