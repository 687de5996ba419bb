import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { changeOf } from '@/store/watchers';
import { sameDay } from '@/utils/dates';
import { pick } from '@/utils/merge';
import type { RecordId } from '@/utils/recordId';
import { wordsOf } from '@/utils/words';

import { afterChoice, type Dependents } from '../layers/afterChoice';
import { differs, enteredFields } from '../unsaved/differs';
import { useMayBeStored } from '../unsaved/MayBeStored';
import { type Tried, triedAgain, triedBut } from '../unsaved/tried';
import { type Doubt, useUnsaved } from '../unsaved/unsaved';
import { useKeeping, useKept } from '../unsaved/useKept';
import { useMinute } from './useMinute';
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
  /** What was entered waits here when the form is closed: nobody has to be asked. */
  waits?: boolean;
}

interface Held<V> {
  value: V;
  /** As it was before anything was entered, or as the back end has taken it. */
  stored: V;
  /** What he has changed and others have stored otherwise since, as it was before. */
  before?: Partial<V>;
  /** On its way to the back end. */
  sent?: V;
  tried?: Tried<V>;
  /** The same with what is on its way: should the app end now, nobody will know what became of that. */
  goesAs?: Tried<V>;
}

interface Kept<V> extends Pick<Held<V>, 'value' | 'stored' | 'tried'> {
  /** The day it was begun on, what stood there then, and the fields that haven't been touched since. */
  begun?: { day: number; start: V; untouched: (keyof V)[] };
}

const fieldsOf = <V extends object>(held: V, change: Change<V>) =>
  typeof change === 'function' ? change(held) : change;

const changed = <V extends object>(held: V, change: Change<V>): V => ({ ...held, ...fieldsOf(held, change) });

const warn = (refusal: string) => void dialogs.tell('', refusal, 'warning');

/**
 * Holds what a user enters until it is stored. If sending fails it stays; where no answer came the form says that it may be
 * stored. While something isn't stored, the screen asks before it is left.
 */
export function useForm<V extends object>(
  initial: V | (() => V),
  { refuse, tell = warn, send, partOf, dependents, begun, newest, matters, about, waits = false }: Options<V>,
) {
  const [start] = useState(initial);
  // A record read anew can have its fields in another order.
  const { found, place } = useKept<Kept<V>>(String(Object.keys(start).sort()), about);
  const [current, setHeld] = useState<Held<V>>(() => {
    if (!found) return { value: begun ?? start, stored: start };
    const { begun: _, ...held } = found;
    // Whoever begins anew may do so on another day.
    return held.tried?.change === 'adds' ? { ...held, stored: start } : held;
  });
  const { value, stored, before, sent, tried, goesAs } = current;
  const isMissed = matters?.(value) ?? true;
  const isSamePart = (version: V) => !partOf || wordsOf(partOf(version)) === wordsOf(partOf(value));
  const triedOfPart = triedBut(tried, version => !isSamePart(version));
  // After midnight, fields that begin with today's date move on to the new day, unless the user has changed them.
  useMinute();
  const [begunAt, setBegunAt] = useState(() => {
    if (!found?.begun) return { day: Date.now(), start };
    const { day, start: first, untouched } = found.begun;
    return { day, start: { ...first, ...pick(found.value, untouched) } };
  });
  const isUntouched = (field: keyof V) => value[field] === begunAt.start[field];
  // What may be stored was sent with the day that stands there.
  if (!tried && !sameDay(begunAt.day, Date.now())) {
    const next = typeof initial === 'function' ? initial() : initial;
    // What led to the form, such as the roll before, can be unknown when it is found again.
    const moved = enteredFields(next, begunAt.start).filter(field => next[field]);
    // A start would come after its chosen end, or an end days after its chosen start.
    const later = pick(next, moved.every(isUntouched) ? moved : []);
    setBegunAt({ day: Date.now(), start: next });
    setHeld(held => ({ ...held, value: { ...held.value, ...later }, stored: { ...held.stored, ...later } }));
  }
  const from = { ...stored, ...before };
  const known = [from, ...(triedOfPart?.versions ?? [])];
  const [pressed, setPressed] = useState(false);
  const refusal = refuse?.(value);
  const fields = typeof refusal === 'object' ? refusal : {};
  // What may have been set otherwise has to be set again, be it to what it was.
  const isSetBack = tried?.change === 'sets' && tried.versions.some(version => differs(value, version));
  const unsaved = (isMissed && differs(value, sent ?? stored)) || isSetBack;
  const stays = waits || tried !== undefined;
  const begunNow = {
    ...begunAt,
    untouched: (Object.keys(begunAt.start) as (keyof V)[]).filter(isUntouched),
  };
  const keep = useKeeping<Kept<V>>(place, {
    entered:
      unsaved || tried || goesAs
        ? { value, stored: from, tried: goesAs ?? tried, begun: begunNow }
        : undefined,
    stays,
  });
  useUnsaved(unsaved && !stays);
  const isCorrected = tried?.change === 'sets';
  /** Back to what is stored, but for what is known not to be. Of a correction that goes out too: see `isSetBack`. */
  const revert = (except?: (entered: V) => Partial<V>) => {
    setPressed(false);
    setHeld(({ value: entered, stored: last }) => ({
      value: { ...last, ...except?.(entered) },
      stored: last,
      tried: isCorrected ? tried : triedBut(tried, isSamePart),
    }));
  };
  const canRevert = !isCorrected || differs(value, stored);
  const doubt: Doubt | undefined = triedOfPart && { beginAnew: canRevert ? revert : undefined };
  const [inSheet, setInSheet] = useState(false);
  useMayBeStored(doubt !== undefined && !inSheet, doubt?.beginAnew);

  const refused = useRef(false);
  /** What `load` has changed since something went out: a form that was closed meanwhile is kept without what is stored. */
  const loaded = useRef<Change<V>[]>([]);
  const { sending, press } = useSend({
    mayBeStored: triedOfPart !== undefined,
    actionOf: async (sendIt: typeof send = send) => {
      setPressed(true);
      if (typeof refusal === 'string') return void tell(refusal);
      if (Object.keys(fields).length) return;
      Keyboard.dismiss();
      refused.current = false;
      loaded.current = [];
      const notStored = () => {
        refused.current = true;
      };
      const action = await sendIt(value, notStored, known);
      if (action)
        setHeld(now => ({ ...now, sent: value, goesAs: triedAgain(tried, value, changeOf(action)) }));
      return action;
    },
    onEnd: (end, change) => {
      // A refusal tells nothing of the tries before; what was stored answers for them.
      const isStored = end === 'done' && !refused.current;
      const unanswered = isStored ? triedBut(tried, isSamePart) : tried;
      const later = end === 'unclear' ? triedAgain(tried, value, change) : unanswered;
      if (isStored) setPressed(false);
      if (isStored && !partOf)
        keep(held => held && differs(held.value, value) && { value: held.value, stored: value });
      else {
        const left = loaded.current.reduce<Kept<V>>(
          (held, by) => ({ ...held, value: changed(held.value, by), stored: changed(held.stored, by) }),
          { value, stored: from, tried: later, begun: begunNow },
        );
        keep(later || (isMissed && differs(left.value, left.stored)) ? left : undefined);
      }
      setHeld(now =>
        isStored && !partOf
          ? { value: now.value, stored: now.sent ?? now.stored }
          : { ...now, sent: undefined, goesAs: undefined, tried: later },
      );
    },
  });
  /** Sets values from the back end, which can come again at any time: fields the user has changed stay. */
  const fill = (change: Change<V>) =>
    setHeld(held => {
      const known = [held.stored, ...(held.tried?.versions ?? [])];
      const entered = known.flatMap(version => enteredFields(held.value, version));
      const newest = changed(held.stored, change);
      const value = { ...changed(held.value, change), ...pick(held.value, entered) };
      const differing = enteredFields(value, newest).filter(field => entered.includes(field));
      // What a new record begins with can be read again too: that tells nothing.
      const tells =
        held.tried?.change !== 'adds' ||
        (differs(newest, held.stored) && held.tried.versions.some(version => !differs(version, newest)));
      const isFound = held.tried?.change === 'steps' || (tells && !differs(value, newest));
      return {
        value,
        stored: newest,
        before: pick({ ...held.stored, ...held.before }, differing),
        sent: held.sent && changed(held.sent, change),
        // It has turned out to be stored; of a step the record's state tells.
        tried: isFound ? undefined : held.tried,
      };
    });
  const latest = useRef(dependents);
  useEffect(() => {
    latest.current = dependents;
  });
  const showNewest = useEffectEvent(() => newest && fill(newest));
  const shown = newest && JSON.stringify(newest);
  useEffect(() => void showNewest(), [shown]);
  return {
    value,
    change: useCallback(
      (change: Change<V>) =>
        setHeld(held => ({
          ...held,
          value: afterChoice(held.value, fieldsOf(held.value, change), latest.current),
        })),
      [],
    ),
    /** Sets fields without counting them as entered by the user: nobody is asked about them when the form is left. */
    load: (change: Change<V>) => {
      loaded.current.push(change);
      setHeld(held => ({
        ...held,
        value: changed(held.value, change),
        stored: changed(held.stored, change),
        sent: held.sent && changed(held.sent, change),
      }));
    },
    fill,
    /** As `send` gets them: see there. */
    known,
    revert,
    /** Something entered isn't stored. */
    unsaved,
    /** By field; none before the first try to send. */
    refusals: pressed ? fields : {},
    sending,
    /** What stands there may be stored: then the form is left without a question. */
    doubt,
    /** For the sheet in which it is drawn: that one says what may be stored, not the screen behind it. */
    setInSheet,
    /** A form with several buttons says here what this one sends. */
    submit: (sendIt?: typeof send) => press(sendIt),
  };
}
