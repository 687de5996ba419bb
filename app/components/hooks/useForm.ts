import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { EnvConfig } from '@/config/EnvConfig';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { sameDay } from '@/utils/dates';
import { pick } from '@/utils/merge';

import { differs, enteredFields } from '../unsaved/differs';
import { useUnsaved } from '../unsaved/unsaved';
import { useKeeping, useKept } from '../unsaved/useKept';
import { useMinute } from './useMinute';
import { reloadShown } from './useRead';
import { useSend } from './useSend';

export type Refusals = Partial<Record<string, string>>;

type Change<V> = Partial<V> | ((held: V) => Partial<V>);

type Made = AppAction | undefined | void;

interface Options<V> {
  /** Why it isn't sent: a text for each field, drawn by its `FormItem`, or one text for all, which `tell` says. */
  refuse?: (value: V) => Refusals | string | undefined;
  tell?: (refusal: string) => void;
  /**
   * The action that stores the form, once the user has answered what has to be asked. Its callback does what follows
   * a success, such as closing the form. If the reply shows that the back end has stored only a part, or nothing, the
   * callback tells the user and calls `notStored`. A back end that refuses with a good status is left to the request:
   * see `unlessRefused`. `from` is how everything was before he began, to tell what he has changed: see `withOthers`.
   */
  send: (value: V, notStored: () => void, from: V) => Made | Promise<Made>;
  /** What was entered before and not stored, to go on with. */
  begun?: V;
  /** Whether the user has to be asked before these entries are dropped. Without it any change counts. */
  matters?: (value: V) => boolean;
  /**
   * The record it belongs to, where that isn't the screen's: for a form in a sheet, or of something chosen. What is
   * typed is there again when that record is opened again. Null where nothing is kept, such as of a password.
   */
  about?: unknown;
}

interface Held<V> {
  value: V;
  /** As it was before anything was entered, or as the back end has taken it. */
  stored: V;
  /** What he has changed and others have stored otherwise since, as it was before. */
  before?: Partial<V>;
  /** On its way to the back end. */
  sent?: V;
  /** It got no answer from a back end that knows no keys: only the list can tell whether it is stored. */
  inDoubt?: boolean;
}

interface Kept<V> extends Pick<Held<V>, 'value' | 'stored'> {
  /** The owner of its deed, if the form was sent before: see `useSend`. */
  thing?: object;
}

const changed = <V extends object>(held: V, change: Change<V>): V => ({
  ...held,
  ...(typeof change === 'function' ? change(held) : change),
});

const warn = (refusal: string) => void dialogs.tell('', refusal, 'warning');

/**
 * Holds what a user enters until it is stored. If sending fails it stays, and another try doesn't store it twice.
 * While something isn't stored, the screen asks before it is left.
 */
export function useForm<V extends object>(
  initial: V | (() => V),
  { refuse, tell = warn, send, begun, matters, about }: Options<V>,
) {
  const [start] = useState(initial);
  // A record read anew can have its fields in another order.
  const { found, place } = useKept<Kept<V>>(String(Object.keys(start).sort()), about);
  const [{ value, stored, before, sent, inDoubt }, setHeld] = useState<Held<V>>(() =>
    found ? { value: found.value, stored: found.stored } : { value: begun ?? start, stored: start },
  );
  // After midnight, fields that begin with today's date move on to the new day, unless the user has changed them.
  useMinute();
  const [begunAt, setBegunAt] = useState({ day: Date.now(), start });
  if (!sameDay(begunAt.day, Date.now())) {
    const next = typeof initial === 'function' ? initial() : initial;
    const isUntouched = (field: keyof V) => value[field] === begunAt.start[field];
    const later = pick(next, enteredFields(next, begunAt.start).filter(isUntouched));
    setBegunAt({ day: Date.now(), start: next });
    setHeld(held => ({ ...held, value: { ...held.value, ...later }, stored: { ...held.stored, ...later } }));
  }
  const from = { ...stored, ...before };
  const [tried, setTried] = useState(false);
  const refusal = refuse?.(value);
  const fields = typeof refusal === 'object' ? refusal : {};
  const isMissed = matters?.(value) ?? true;
  const unsaved = differs(value, sent ?? stored) && isMissed;
  const keep = useKeeping<Kept<V>>(place, {
    entered: unsaved ? { value, stored: from } : undefined,
    stays: inDoubt,
  });
  useUnsaved(unsaved && !inDoubt);

  const isTaken = useRef(true);
  const { sending, press, thing, next } = useSend({
    thing: found?.thing,
    actionOf: async (sendIt: typeof send = send) => {
      setTried(true);
      if (typeof refusal === 'string') return void tell(refusal);
      if (Object.keys(fields).length) return;
      Keyboard.dismiss();
      isTaken.current = true;
      const notStored = () => {
        isTaken.current = false;
      };
      const action = await sendIt(value, notStored, from);
      if (action) setHeld(now => ({ ...now, sent: value, inDoubt: false }));
      return action;
    },
    onEnd: outcome => {
      const isStored = outcome === 'stored' || outcome === 'former';
      const asks = outcome === 'unknown' && !EnvConfig.KNOWS_KEYS;
      if (!isStored && isMissed) keep({ value, stored: from, thing: asks ? undefined : thing.current });
      setHeld(now => ({
        value: outcome === 'former' ? now.stored : now.value,
        stored: outcome === 'stored' && isTaken.current ? (now.sent ?? now.stored) : now.stored,
        before: isStored ? undefined : now.before,
        inDoubt: asks,
      }));
      // The back end has kept the former version: the screen reads and shows that.
      if (outcome === 'former') reloadShown();
    },
  });
  const isEmpty = !differs(value, stored);
  useEffect(() => {
    // Whoever empties a form and fills it in anew means another record.
    if (isEmpty) next();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isEmpty]);
  return {
    value,
    change: useCallback(
      (change: Change<V>) => setHeld(held => ({ ...held, value: changed(held.value, change) })),
      [],
    ),
    /** Sets fields without counting them as entered by the user: nobody is asked about them when the form is left. */
    load: (change: Change<V>) =>
      setHeld(held => ({
        value: changed(held.value, change),
        stored: changed(held.stored, change),
        before: held.before,
        sent: held.sent && changed(held.sent, change),
      })),
    /** The same for values from the back end, which can come again at any time: fields the user has changed stay. */
    fill: (change: Change<V>) =>
      setHeld(held => {
        const entered = enteredFields(held.value, held.stored);
        const newest = changed(held.stored, change);
        const differing = enteredFields(held.value, newest).filter(field => entered.includes(field));
        return {
          value: { ...changed(held.value, change), ...pick(held.value, entered) },
          stored: newest,
          before: pick({ ...held.stored, ...held.before }, differing),
          sent: held.sent && changed(held.sent, change),
        };
      }),
    /** Back to what is stored. */
    revert: () => setHeld(held => ({ ...held, value: held.stored })),
    /** Something entered isn't stored. */
    unsaved,
    /** By field; none before the first try to send. */
    refusals: tried ? fields : {},
    sending,
    /** A form with several buttons says here what this one sends. */
    submit: (sendIt?: typeof send) => press(sendIt),
  };
}
