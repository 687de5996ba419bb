import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { keepAll } from '@/store/persistAcrossRestarts';
import { writeKindOf } from '@/store/watchers';
import type { Dependents } from '@/utils/afterChoice';
import type { RecordId } from '@/utils/recordId';

import type { FormDraft } from '../unsaved/drafts';
import { settleSlot } from '../unsaved/draftSlots';
import {
  applyInput,
  baseVersionsOf,
  canReset,
  dropEdits,
  type Entered,
  type FormState,
  isUnsaved,
  markSent,
  markSubmitted,
  mergeLoaded,
  moveToDay,
  resetForm,
  restoreForm,
  setSaved,
  settleForm,
  startForm,
  toDraft,
  unconfirmedOf,
} from '../unsaved/formState';
import { useMarkUnconfirmed } from '../unsaved/UnconfirmedBanner';
import { type UnconfirmedSave, useMarkUnsaved } from '../unsaved/unsavedTracker';
import { useFormDraft, useKeepDraft } from '../unsaved/useFormDraft';
import { useStateWithRef } from '../unsaved/useStateWithRef';
import { useMinuteTick } from './useMinuteTick';
import { useSend } from './useSend';

export type FormErrors = Partial<Record<string, string>>;

type Made = AppAction | undefined | void;

interface Options<V> {
  /** Why it isn't sent: a text for each field, drawn by its `FormItem`, or one text for all, which `tell` says. */
  validate?: (value: V) => FormErrors | string | undefined;
  tell?: (error: string) => void;
  /**
   * The action that stores the form, once the user has answered what has to be asked. Its callback does what follows
   * a success, such as closing the form. If the reply shows that the back end has stored nothing, the callback tells the user
   * and calls `notStored`. A back end that refuses with a good status is left to the request: see `throwIfRefused`. `known` is
   * how everything was before he began, with what he has sent since without an answer: by that `resolveConflicts` tells what he has
   * changed.
   */
  send: (value: V, notStored: () => void, known: readonly V[]) => Made | Promise<Made>;
  /**
   * Which part goes out, where the form holds several, such as the POs of an import: an answer tells of that one alone. The
   * callback takes what is stored out of the form by `load`.
   */
  partOf?: (value: V) => RecordId;
  /** What a choice empties, such as the department under another unit. */
  dependents?: Dependents<V>;
  /** What was entered before and not stored, to go on with. */
  prefilled?: V;
  /** The record that is changed, as it was read last: it comes in by `fill`, also where what was typed before is found. */
  newest?: V;
  /** Whether the user has to be asked before these entries are dropped. Without it any change counts. */
  matters?: (value: V) => boolean;
  /**
   * The record it belongs to, where that isn't the screen's: for a form in a sheet, or of something chosen. What is
   * typed is there again when that record is opened again. Null where nothing is kept, such as of a password.
   */
  about?: RecordId;
  /** Tells forms apart that are on one screen, and about the same record. It stays when the code's names change. */
  name?: string;
  /** What was entered waits here when the form is closed: nobody has to be asked. */
  keepDraft?: boolean;
}

const warn = (error: string) => void dialogs.tell('', error, 'warning');

/**
 * Holds what a user enters until it is stored. If sending fails it stays; where no answer came the form says that it may be
 * stored. While something isn't stored, the screen asks before it is left.
 */
export function useForm<V extends object>(
  initial: V | (() => V),
  {
    validate,
    tell = warn,
    send,
    partOf,
    dependents,
    prefilled: given,
    newest,
    matters,
    about,
    name = '',
    keepDraft = false,
  }: Options<V>,
) {
  const [start] = useState(initial);
  const { found, place } = useFormDraft<FormDraft<V>>(name, about);
  const [form, update, last] = useStateWithRef<FormState<V>>(() =>
    found ? moveToDay(restoreForm(found, start), start, Date.now()) : startForm(start, Date.now(), given),
  );
  useKeepDraft<FormDraft<V>>(place, () => ({
    entered: toDraft(last.current, matters),
    stays: keepDraft || last.current.unconfirmed !== undefined,
    isSending: last.current.inFlight !== undefined,
  }));
  useEffect(
    () => () => {
      if (place.stage === 'left') last.current = dropEdits(last.current);
    },
    [place, last],
  );
  useMinuteTick();
  useLayoutEffect(() => update(held => moveToDay(held, initial, Date.now())));

  const { value } = form;
  const error = validate?.(value);
  const errors = typeof error === 'object' ? error : {};
  const baseVersions = baseVersionsOf(form, partOf);
  const unsaved = isUnsaved(form, matters);
  const tried = unconfirmedOf(form, partOf);
  useMarkUnsaved(unsaved && !keepDraft && !form.unconfirmed);
  /** Back to what is stored, but for what is known not to be. */
  const reset = (except?: (entered: V) => Partial<V>) => update(held => resetForm(held, partOf, except));
  const unconfirmed: UnconfirmedSave | undefined = tried && { startOver: canReset(form) ? reset : undefined };
  const [inSheet, setInSheet] = useState(false);
  useMarkUnconfirmed(unconfirmed !== undefined && !inSheet, unconfirmed?.startOver);

  const isRefused = useRef(false);
  const { sending, press } = useSend({
    wasUnconfirmed: tried !== undefined,
    actionOf: async (sendIt: typeof send = send) => {
      update(markSubmitted);
      if (typeof error === 'string') return void tell(error);
      if (Object.keys(errors).length) return;
      Keyboard.dismiss();
      isRefused.current = false;
      const notStored = () => {
        isRefused.current = true;
      };
      const action = await sendIt(value, notStored, baseVersions);
      if (!action) return;
      update(held => markSent(held, value, writeKindOf(action)));
      // Found again as never sent, it would be entered twice.
      void keepAll();
      return action;
    },
    onEnd: (end, change) => {
      const isTaken = end !== 'done' || !isRefused.current;
      update(held => settleForm(held, isTaken ? end : 'failed', change, partOf));
      settleSlot(place);
    },
  });
  /** Sets values from the back end, which can come again at any time: fields the user has changed stay. */
  const fillUntouched = (read: Entered<V>) => update(held => mergeLoaded(held, read));
  const showNewest = useEffectEvent(() => newest && fillUntouched(newest));
  const shown = newest && JSON.stringify(newest);
  useEffect(() => void showNewest(), [shown]);

  const latest = useRef(dependents);
  useEffect(() => {
    latest.current = dependents;
  });
  return {
    value,
    change: useCallback(
      (entered: Entered<V>) => update(held => applyInput(held, entered, latest.current)),
      [update],
    ),
    /** Sets fields without counting them as entered by the user: nobody is asked about them when the form is left. */
    setSaved: (taken: Entered<V>) => update(held => setSaved(held, taken)),
    fillUntouched,
    /** As `send` gets them: see there. */
    baseVersions,
    reset,
    /** Something entered isn't stored. */
    unsaved,
    /** By field; none before the first try to send. */
    errors: form.pressed ? errors : {},
    sending,
    /** What stands there may be stored: then the form is left without a question. */
    unconfirmed,
    /** For the sheet in which it is drawn: that one says what may be stored, not the screen behind it. */
    setInSheet,
    /** A form with several buttons says here what this one sends. */
    submit: (sendIt?: typeof send) => press(sendIt),
  };
}
