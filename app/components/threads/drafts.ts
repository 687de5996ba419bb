import { useEffect, useEffectEvent } from 'react';

import type { PickedFile } from '@/platform/filePicker';
import { photosToCome } from '@/platform/filePicker/making';
import { AppStore } from '@/store/AppStore';
import { type AppAction, createReducer, named } from '@/store/createReducer';
import { dispatch, dispatchForOutcome } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { isFound, type Lost, lostIn, type Said } from './lost';

/** Message to a record that is being written, or is in flight. */
export interface Draft {
  text: string;
  file?: PickedFile;
  sending?: boolean;
  lost?: Lost;
}

const CHANGED = 'app/components/threads/DRAFT_CHANGED';

type Drafts = Record<string, Draft | undefined>;

/** Drafts by record. They stay until the back end has saved them, also while other screens are open. */
export const DraftSlice = named(
  'DraftReducer',
  createReducer({} as Drafts, {
    [CHANGED]: (held, { payload }) => ({ ...held, ...payload }),
  }),
  // Persists drafts in flight as not being sent: if the app is killed now, nobody will know their outcome.
  held =>
    Object.fromEntries(
      Object.entries(held).flatMap(([key, draft]) =>
        draft && isBegun(draft) ? [[key, { ...draft, sending: false }]] : [],
      ),
    ),
);

const empty: Draft = { text: '' };

export const isBlank = ({ text, file }: Draft) => !text.trim() && !file;

/** Whether there is anything to keep, even if it is only the comment that the user is replying to. */
const isBegun = ({ text, sending: _, lost: __, ...others }: Draft) =>
  Boolean(text.trim()) || Object.values(others).some(Boolean);

const draftOf = <D extends Draft>(key: string) => (AppStore.getState().DraftReducer[key] ?? empty) as D;

export const useDraft = <D extends Draft>(key: string) =>
  (useAppSelector(state => state.DraftReducer[key]) ?? empty) as D;

export function changeDraft<D extends Draft>(key: string, change: (held: D) => D) {
  const draft = change(draftOf(key));
  // Text written after everything was deleted is a new message, not the lost one.
  const next = isBlank(draft) ? { ...draft, lost: undefined } : draft;
  dispatch({ type: CHANGED, payload: { [key]: next } });
}

export const dropDraft = (key: string) => dispatch({ type: CHANGED, payload: { [key]: undefined } });

/** Returns what stays in the field after sending: text written meanwhile belongs to the next message. */
function leftAfter<D extends Draft>(held: D, sent: D): D {
  const added = Object.entries(held).filter(([field, value]) => value !== sent[field as keyof D]);
  const text = held.text.startsWith(sent.text) ? held.text.slice(sent.text.length) : held.text;
  return { ...(Object.fromEntries(added) as D), text, sending: false, lost: undefined };
}

/** The lost message, if the draft still has the same text. */
const lostOf = ({ text, lost }: Draft) => (lost?.text === text.trim() ? lost : undefined);

interface Options<D extends Draft> {
  /** Messages in the thread; missing as long as they aren't known. */
  thread: readonly Said[] | undefined;
  /**
   * Creates the action that sends the draft. If the draft has `lost`, the worker has to look in the thread
   * first, as the message may be there already: see `isThere`.
   */
  send: (draft: D) => AppAction;
  onSent: (sent: D) => void;
}

/**
 * Message that is being written. It stays in its field until the back end has saved it; if there is no
 * response, until it appears in the thread.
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
      if (draftOf<D>(key).sending) return;
      const file = photosToCome();
      if (file) {
        changeDraft<D>(key, held => ({ ...held, sending: true }));
        await file;
        changeDraft<D>(key, held => ({ ...held, sending: false }));
      }
      const sent = draftOf<D>(key);
      if (isBlank(sent)) return;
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
