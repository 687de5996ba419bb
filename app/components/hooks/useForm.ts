import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { changeOf } from '@/store/watchers';
import { keepAll } from '@/store/whileAway';
import type { RecordId } from '@/utils/recordId';

import type { Dependents } from '../layers/afterChoice';
import type { FormDraft } from '../unsaved/drafts';
import {
  answered,
  begun,
  canSetBack,
  type Entered,
  filled,
  type FormState,
  foundAgain,
  givenUp,
  isUnsaved,
  keptOf,
  knownOf,
  onDay,
  pressed,
  sent,
  setBack,
  setStored,
  triedOf,
  typed,
} from '../unsaved/formState';
import { useMayBeStored } from '../unsaved/MayBeStored';
import { ended } from '../unsaved/places';
import { type Doubt, useUnsaved } from '../unsaved/unsaved';
import { useKeeping, useKept } from '../unsaved/useKept';
import { useLasting } from '../unsaved/useLasting';
import { useMinute } from './useMinute';
import { useSend } from './useSend';

export type Refusals = Partial<Record<string, string>>;

type Made = AppAction | undefined | void;

interface Options<V> {
  /** Why it isn't sent: a text for each field, drawn by its `FormItem`, or one text for all, which `tell` says. */
  refuse?: (value: V) => Refusals | string | undefined;
  tell?: (refusal: string) => void;
  /**
   * The action that stores the form, once the user has answered what has to be asked. Its callback does what follows
   * a success, such as closing the form. If the reply shows that the back end has stored nothing, the callback tells the user
   * and calls `notStored`. A back end that refuses with a good status is left to the request: see `unlessRefused`. `known` is
   * how everything was before he began, with what he has sent since without an answer: by that `withOthers` tells what he has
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
  begun?: V;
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
  waits?: boolean;
}

const warn = (refusal: string) => void dialogs.tell('', refusal, 'warning');

/**
 * Holds what a user enters until it is stored. If sending fails it stays; where no answer came the form says that it may be
 * stored. While something isn't stored, the screen asks before it is left.
 */
export function useForm<V extends object>(
  initial: V | (() => V),
  {
    refuse,
    tell = warn,
    send,
    partOf,
    dependents,
    begun: given,
    newest,
    matters,
    about,
    name = '',
    waits = false,
  }: Options<V>,
) {
  const [start] = useState(initial);
  const { found, place } = useKept<FormDraft<V>>(name, about);
  const [form, happens, last] = useLasting<FormState<V>>(() =>
    found ? onDay(foundAgain(found, start), start, Date.now()) : begun(start, Date.now(), given),
  );
  useKeeping<FormDraft<V>>(place, () => ({
    entered: keptOf(last.current, matters),
    stays: waits || last.current.tried !== undefined,
    isSending: last.current.onItsWay !== undefined,
  }));
  useEffect(
    () => () => {
      if (place.stage === 'left') last.current = givenUp(last.current);
    },
    [place, last],
  );
  useMinute();
  useLayoutEffect(() => happens(held => onDay(held, initial, Date.now())));

  const { value } = form;
  const refusal = refuse?.(value);
  const refusals = typeof refusal === 'object' ? refusal : {};
  const known = knownOf(form, partOf);
  const unsaved = isUnsaved(form, matters);
  const tried = triedOf(form, partOf);
  useUnsaved(unsaved && !waits && !form.tried);
  /** Back to what is stored, but for what is known not to be. */
  const revert = (except?: (entered: V) => Partial<V>) => happens(held => setBack(held, partOf, except));
  const doubt: Doubt | undefined = tried && { beginAnew: canSetBack(form) ? revert : undefined };
  const [inSheet, setInSheet] = useState(false);
  useMayBeStored(doubt !== undefined && !inSheet, doubt?.beginAnew);

  const isRefused = useRef(false);
  const { sending, press } = useSend({
    mayBeStored: tried !== undefined,
    actionOf: async (sendIt: typeof send = send) => {
      happens(pressed);
      if (typeof refusal === 'string') return void tell(refusal);
      if (Object.keys(refusals).length) return;
      Keyboard.dismiss();
      isRefused.current = false;
      const notStored = () => {
        isRefused.current = true;
      };
      const action = await sendIt(value, notStored, known);
      if (!action) return;
      happens(held => sent(held, value, changeOf(action)));
      // Found again as never sent, it would be entered twice.
      void keepAll();
      return action;
    },
    onEnd: (end, change) => {
      const isTaken = end !== 'done' || !isRefused.current;
      happens(held => answered(held, isTaken ? end : 'failed', change, partOf));
      ended(place);
    },
  });
  /** Sets values from the back end, which can come again at any time: fields the user has changed stay. */
  const fill = (read: Entered<V>) => happens(held => filled(held, read));
  const showNewest = useEffectEvent(() => newest && fill(newest));
  const shown = newest && JSON.stringify(newest);
  useEffect(() => void showNewest(), [shown]);

  const latest = useRef(dependents);
  useEffect(() => {
    latest.current = dependents;
  });
  return {
    value,
    change: useCallback(
      (entered: Entered<V>) => happens(held => typed(held, entered, latest.current)),
      [happens],
    ),
    /** Sets fields without counting them as entered by the user: nobody is asked about them when the form is left. */
    load: (taken: Entered<V>) => happens(held => setStored(held, taken)),
    fill,
    /** As `send` gets them: see there. */
    known,
    revert,
    /** Something entered isn't stored. */
    unsaved,
    /** By field; none before the first try to send. */
    refusals: form.pressed ? refusals : {},
    sending,
    /** What stands there may be stored: then the form is left without a question. */
    doubt,
    /** For the sheet in which it is drawn: that one says what may be stored, not the screen behind it. */
    setInSheet,
    /** A form with several buttons says here what this one sends. */
    submit: (sendIt?: typeof send) => press(sendIt),
  };
}
