import { useEffect, useEffectEvent } from 'react';

import type { PickedFile } from '@/platform/filePicker';
import { AppStore } from '@/store/AppStore';
import { type AppAction, createReducer, named } from '@/store/createReducer';
import { dispatch, dispatchForOutcome } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { isFound, type Lost, lostIn, type Said } from './lost';

/** What is being written to a record, or is on its way there. */
export interface Draft {
  text: string;
  file?: PickedFile;
  sending?: boolean;
  lost?: Lost;
}

const CHANGED = 'app/components/threads/DRAFT_CHANGED';

type Drafts = Record<string, Draft | undefined>;

/** By record. They wait there until the back end took them, also while other screens are open. */
export const DraftSlice = named(
  'DraftReducer',
  createReducer({} as Drafts, {
    [CHANGED]: (held, { payload }) => ({ ...held, ...payload }),
  }),
  // Should the app end now, nobody will know what became of those on their way.
  held =>
    Object.fromEntries(
      Object.entries(held).flatMap(([key, draft]) =>
        draft && isBegun(draft) ? [[key, { ...draft, sending: false }]] : [],
      ),
    ),
);

const empty: Draft = { text: '' };

export const isBlank = ({ text, file }: Draft) => !text.trim() && !file;

/** Also where it says no more than whom it answers. */
const isBegun = ({ text, sending: _, lost: __, ...others }: Draft) =>
  Boolean(text.trim()) || Object.values(others).some(Boolean);

const draftOf = <D extends Draft>(key: string) => (AppStore.getState().DraftReducer[key] ?? empty) as D;

export const useDraft = <D extends Draft>(key: string) =>
  (useAppSelector(state => state.DraftReducer[key]) ?? empty) as D;

/** Changes it as it is now. */
export function changeDraft<D extends Draft>(key: string, change: (held: D) => D) {
  const draft = change(draftOf(key));
  // What is written after all was deleted is another message.
  const next = isBlank(draft) ? { ...draft, lost: undefined } : draft;
  dispatch({ type: CHANGED, payload: { [key]: next } });
}

export const dropDraft = (key: string) => dispatch({ type: CHANGED, payload: { [key]: undefined } });

/** What was written while a message was on its way belongs to the next one. */
function leftAfter<D extends Draft>(held: D, sent: D): D {
  const added = Object.entries(held).filter(([field, value]) => value !== sent[field as keyof D]);
  const text = held.text.startsWith(sent.text) ? held.text.slice(sent.text.length) : held.text;
  return { ...(Object.fromEntries(added) as D), text, sending: false, lost: undefined };
}

/** Where it stands there as it got no answer. */
const lostOf = ({ text, lost }: Draft) => (lost?.text === text.trim() ? lost : undefined);

interface Options<D extends Draft> {
  /** What stands in the thread; missing while that isn't known. */
  thread: readonly Said[] | undefined;
  /** The action that sends it. Where `lost` is given, its worker has to look in the thread first: see `isThere`. */
  send: (draft: D) => AppAction;
  onSent: (sent: D) => void;
}

/**
 * A message that is being written. It stays in its field until the back end took it; where no answer came, until it turns up
 * in the thread.
 */
export function useMessage<D extends Draft>(key: string, { thread, send: sendIt, onSent }: Options<D>) {
  const draft = useDraft<D>(key);
  const lost = draft.sending ? undefined : lostOf(draft);
  const leave = (sent: D) => {
    changeDraft<D>(key, held => leftAfter(held, sent));
    onSent(sent);
  };
  const hasTurnedUp = lost !== undefined && !!thread?.some(said => isFound(lost, said));
  const leaveNow = useEffectEvent(() => leave(draft));
  useEffect(() => {
    if (hasTurnedUp) leaveNow();
  }, [hasTurnedUp]);
  return {
    draft,
    change: (changed: Partial<D>) => changeDraft<D>(key, held => ({ ...held, ...changed })),
    submit: async () => {
      const sent = draftOf<D>(key);
      if (sent.sending || isBlank(sent)) return;
      const before = lostOf(sent);
      const maybeLost = before ?? lostIn(thread, sent.text);
      changeDraft<D>(key, held => ({ ...held, sending: true, lost: maybeLost }));
      const end = await dispatchForOutcome(sendIt({ ...sent, lost: before }));
      if (end === 'done') return leave(sent);
      const later = end === 'unconfirmed' ? maybeLost : sent.lost;
      changeDraft<D>(key, held => ({ ...held, sending: false, lost: later }));
    },
  };
}

export const holdsDrafts = () =>
  Object.values(AppStore.getState().DraftReducer).some(draft => draft && !isBlank(draft));
