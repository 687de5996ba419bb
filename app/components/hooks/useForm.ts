import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { keepAll } from '@/store/persistAcrossRestarts';
import { writeKindOf } from '@/store/watchers';
import type { Dependents } from '@/utils/afterChoice';
import { pick } from '@/utils/merge';
import type { RecordId } from '@/utils/recordId';

import type { FormDraft } from '../unsaved/drafts';
import { confirmResend, settleSlot } from '../unsaved/draftSlots';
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
  resetForm,
  restoreForm,
  setSaved,
  settleForm,
  startForm,
  toDraft,
  unconfirmedOf,
} from '../unsaved/formState';
import { useMarkUnconfirmed } from '../unsaved/UnconfirmedBanner';
import { type UnconfirmedSave, useFollowDay, useMarkUnsaved } from '../unsaved/unsavedTracker';
import { useFormDraft, useKeepDraft } from '../unsaved/useFormDraft';
import { useStateWithRef } from '../unsaved/useStateWithRef';
import { useSend } from './useSend';

export type FormErrors = Partial<Record<string, string>>;

type Made = AppAction | undefined | void;

interface Options<V> {
  /**
   * Returns why the form can't be sent: a text for each field, shown by its `FormItem`, or one text for the
   * whole form, which `tell` shows.
   */
  validate?: (value: V) => FormErrors | string | undefined;
  tell?: (error: string) => void;
  /**
   * Returns the action that saves the form, after asking the user whatever has to be asked first. The action's
   * callback does what follows a success, such as closing the form.
   * If the response shows that nothing was saved, the callback informs the user and calls `notStored`. If the
   * back end rejects requests with status 200, use `throwIfRefused` in the request instead.
   * `known` has the version that the user started from, and the versions sent since without a response:
   * `resolveConflicts` needs them to find out what the user has changed.
   */
  send: (value: V, notStored: () => void, known: readonly V[]) => Made | Promise<Made>;
  /**
   * Identifies the part that is sent, if the form holds several, such as the POs of an import. The response
   * then only concerns this part, and the callback removes what was saved from the form with `setSaved`.
   */
  partOf?: (value: V) => RecordId;
  /** Fields to clear when another field changes, such as the department when the unit changes. */
  dependents?: Dependents<V>;
  /** Values to start with that count as unsaved input. */
  prefilled?: V;
  /**
   * What a new record begins with as soon as it is known, such as the branch that was used last. It becomes part
   * of the draft: a restored one keeps its own.
   */
  begunWith?: Partial<V>;
  /**
   * The latest loaded version of the record being edited. It updates the fields that the user hasn't changed,
   * also in a restored draft.
   */
  newest?: V;
  /** Whether the user has to be asked before this input is discarded; by default any change counts. */
  matters?: (value: V) => boolean;
  /**
   * Record that the form belongs to, if it isn't the screen's: for a form in a sheet, or about something chosen
   * on the screen. The draft is restored when the user opens that record again. Null keeps no draft, for
   * example of a password.
   */
  about?: RecordId;
  /**
   * Tells apart several forms on one screen that are about the same record. Don't rename it: drafts on phones
   * are found by it.
   */
  name?: string;
  /** Closing the form keeps the input as a draft, without asking the user. */
  keepDraft?: boolean;
}

const warn = (error: string) => void dialogs.tell('', error, 'warning');

/**
 * Holds the user's input until it is saved. If sending fails, the input stays; if there is no response, a
 * banner says that it may be saved. The screen asks the user before they leave it with unsaved input.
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
    begunWith,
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
    found ? restoreForm(found, start) : startForm(start, given),
  );
  useKeepDraft<FormDraft<V>>(place, () => ({
    entered: toDraft(last.current, matters, partOf),
    stays: keepDraft || last.current.unconfirmed !== undefined,
    isSending: last.current.inFlight !== undefined,
  }));
  useEffect(
    () => () => {
      if (place.stage === 'left') last.current = dropEdits(last.current);
    },
    [place, last],
  );
  // Initial values that depend on the date are given as a function, for as long as the record isn't saved.
  const touch = useFollowDay(typeof initial === 'function');

  const { value } = form;
  const error = validate?.(value);
  const errors = typeof error === 'object' ? error : {};
  const baseVersions = baseVersionsOf(form, partOf);
  const unsaved = isUnsaved(form, matters, partOf);
  const tried = unconfirmedOf(form, partOf);
  useMarkUnsaved(unsaved && !keepDraft && !form.unconfirmed);
  /** Restores the saved values. `except` returns the input to keep. */
  const reset = (except?: (entered: V) => Partial<V>) => update(held => resetForm(held, partOf, except));
  const unconfirmed: UnconfirmedSave | undefined = tried && { startOver: canReset(form) ? reset : undefined };
  const [inSheet, setInSheet] = useState(false);
  useMarkUnconfirmed(unconfirmed !== undefined && !inSheet, unconfirmed?.startOver);

  const isRefused = useRef(false);
  const { sending, press } = useSend({
    wasUnconfirmed: tried !== undefined,
    actionOf: async (sendIt: typeof send = send) => {
      touch();
      update(markSubmitted);
      if (typeof error === 'string') return void tell(error);
      if (Object.keys(errors).length) return;
      Keyboard.dismiss();
      if (!(await confirmResend(place, value))) return;
      isRefused.current = false;
      const notStored = () => {
        isRefused.current = true;
      };
      const action = await sendIt(value, notStored, baseVersions);
      if (!action) return;
      update(held => markSent(held, value, writeKindOf(action)));
      // Persists at once that the draft has been sent: if the app is killed now, it would otherwise be restored
      // as never sent, and be saved twice.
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
  const begin = useEffectEvent(() =>
    update(held =>
      setSaved(held, value => {
        const missing = (Object.keys(begunWith!) as (keyof V)[]).filter(field => value[field] === undefined);
        return pick(begunWith as V, missing);
      }),
    ),
  );
  const hasBegun = begunWith !== undefined;
  useEffect(() => {
    if (hasBegun) begin();
  }, [hasBegun]);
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
      (entered: Entered<V>) => {
        touch();
        update(held => applyInput(held, entered, latest.current));
      },
      [update, touch],
    ),
    /** Sets fields without counting them as entered by the user: nobody is asked about them when the form is left. */
    setSaved: (taken: Entered<V>) => update(held => setSaved(held, taken)),
    fillUntouched,
    /** Versions that `send` gets as `known`. */
    baseVersions,
    reset,
    /** Whether there is unsaved input. */
    unsaved,
    /** Errors by field; empty until the user first tries to send the form. */
    errors: form.pressed ? errors : {},
    sending,
    /**
     * Set if the input was sent without a response, so that it may be saved: the user can then leave without
     * being asked.
     */
    unconfirmed,
    /**
     * Called by a sheet that contains the form: the banner about an unconfirmed save then appears in the sheet,
     * not on the screen behind it.
     */
    setInSheet,
    /** For a sheet that contains the form: if the sheet fails, it opens without this draft the next time. */
    draftSlot: place,
    /** Sends the form. If it has several buttons, each passes its own function in place of `send`. */
    submit: (sendIt?: typeof send) => press(sendIt),
  };
}
