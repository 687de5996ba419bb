import { useCallback, useEffect, useRef } from 'react';

import { asList, type MaybeList } from '@/utils/common';
import { pick } from '@/utils/merge';
import type { RecordId } from '@/utils/recordId';

import { confirmDiscard } from '../unsaved/confirmDiscard';
import { differingFields, differs } from '../unsaved/differs';

/** The user's input for loaded lines: the changed fields, by the key of the line. */
export type Entered<Line> = Readonly<Record<string, Partial<Line>>>;

/**
 * For the `matters` option of a form: only what was typed into the lines counts, not the choices that led to
 * them.
 */
export const isEntered = (...lines: Entered<object>[]) => lines.some(line => Object.keys(line).length > 0);

interface Options<Line> {
  /** Identifies a line, including whatever makes it another one, such as its item. */
  keyOf: (line: Line) => RecordId;
  /** Resets values that were entered, but are no longer offered, to those of the reloaded line. */
  fit?: (entered: Line, read: Line) => Line;
}

/** What `useForm` gives. */
interface Form<Value> {
  value: Value;
  change: (change: (held: Value) => Partial<Value>) => void;
}

/** Returns a key for each line. A number tells lines with equal keys apart. */
export function keysOf<Line>(lines: readonly Line[], keyOf: Options<Line>['keyOf']) {
  const counts = new Map<string, number>();
  return lines.map(line => {
    const key = [keyOf(line)].flat().join();
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return `${key} ${count}`;
  });
}

/** Cache: an unchanged line stays the same object, so that it doesn't re-render. */
const filled = new WeakMap<object, { read: object; line: object }>();

function fill<Line extends object>(
  read: Line,
  entered: Partial<Line> | undefined,
  fit: Options<Line>['fit'],
) {
  if (!entered) return read;
  const before = filled.get(entered);
  if (before?.read === read) return before.line as Line;
  const changed = { ...read, ...entered };
  const line = fit ? fit(changed, read) : changed;
  filled.set(entered, { read, line });
  return line;
}

/**
 * Loaded lines with the user's input, which a field of the form holds. The input stays with its line after a
 * reload, and comes back when the line does.
 */
export function useTypedLines<Field extends string, Line extends object>(
  { value, change }: Form<Record<NoInfer<Field>, Entered<NoInfer<Line>>>>,
  field: Field,
  told: MaybeList<Line>,
  { keyOf, fit }: Options<Line>,
) {
  const read = asList(told);
  const keys = keysOf(read, keyOf);
  /** Returns the lines with this input, which can also be an earlier one. */
  const linesOf = (entered: Entered<Line>) =>
    read.map((line, index) => fill(line, entered[keys[index]], fit));

  const enter = (held: Entered<Line>, edit: (lines: Line[]) => Line[]) => {
    const lines = linesOf(held);
    const next = { ...held };
    edit(lines).forEach((line, index) => {
      const [key, from] = [keys[index], read[index]];
      if (line === lines[index]) return;
      const entered = differingFields(line, from);
      if (entered.length) next[key] = pick(line, entered);
      else delete next[key];
    });
    return next;
  };
  const now = useRef({ enter, change });
  useEffect(() => {
    now.current = { enter, change };
  });
  const edit = useCallback(
    (edited: (lines: Line[]) => Line[]) => {
      const form = now.current;
      form.change(held => ({ [field]: form.enter(held[field], edited) }) as Record<Field, Entered<Line>>);
    },
    [field],
  );

  /** Removes the input of these lines from the form: they are saved, and must not be sent again. */
  const less = (held: Record<Field, Entered<Line>>) => {
    const others = Object.entries<Partial<Line>>(held[field]).filter(
      ([key, entered]) => !keys.includes(key) || entered !== value[field][key],
    );
    return { [field]: Object.fromEntries(others) } as Record<Field, Entered<Line>>;
  };
  return [linesOf(value[field]), edit, less, linesOf] as const;
}

/**
 * Makes a choice that brings up other lines, such as those of another item. Only the lines on the screen are
 * saved, so the user is asked before their input is discarded. `less` comes from `useTypedLines`.
 */
export function switchLines<Value extends object>(
  { value, change, unconfirmed }: Form<Value> & { unconfirmed?: object },
  less: (held: Value) => Partial<Value>,
  chosen: Partial<Value>,
) {
  // Input that may already be saved stays: without it, the form wouldn't ask before it is saved a second time.
  if (unconfirmed) return change(() => chosen);
  confirmDiscard(differs({ ...value, ...less(value) }, value), () =>
    change(held => ({ ...less(held), ...chosen })),
  );
}
