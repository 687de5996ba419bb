import { useCallback, useMemo, useState } from 'react';

import { asList, type Told } from '@/utils/common';
import { withChanges } from '@/utils/withChanges';

import { differs } from '../unsaved/differs';
import { useUnsaved } from '../unsaved/unsaved';
import type { QuantityRule } from './quantities';

interface Held<Line> {
  read: Told<Line>;
  /** What each line is, by its place. */
  keys: readonly string[];
  /** As they were read, or as the back end has taken them since. */
  from: readonly Line[];
  lines: Line[];
  /** All that were there so far. */
  known: ReadonlyMap<string, { from: Line; line: Line }>;
}

interface Options<Line> {
  /** What a line is, together with whatever makes it another one, such as its item. */
  keyOf: (line: Line) => unknown[];
  /** Puts back in a line what was entered for it and is no longer on offer, once it has been read anew. */
  fit?: (entered: Line, read: Line) => Line;
}

/** Lines that nothing tells apart keep their order. */
function keysOf<Line>(lines: readonly Line[], keyOf: Options<Line>['keyOf']) {
  const counts = new Map<string, number>();
  return lines.map(line => {
    const key = String(keyOf(line));
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return `${key} ${count}`;
  });
}

function readAnew<Line extends object>(
  held: Held<Line>,
  read: Told<Line>,
  { keyOf, fit }: Options<Line>,
): Held<Line> {
  const known = new Map(held.known);
  held.lines.forEach((line, place) => known.set(held.keys[place], { from: held.from[place], line }));
  const from = asList(read);
  const keys = keysOf(from, keyOf);
  const lines = from.map((line, place) => {
    const before = known.get(keys[place]);
    const entered = withChanges(line, before?.from, before?.line);
    return fit && entered !== line ? fit(entered, line) : entered;
  });
  return { read, keys, from, lines, known };
}

/** Also in lines that aren't shown just now: it is back when they are. */
const holdsEntered = <Line extends object>({ keys, from, lines, known }: Held<Line>) =>
  lines.some((line, place) => differs(line, from[place])) ||
  [...known].some(([key, { line, from: read }]) => differs(line, read) && !keys.includes(key));

/**
 * Lines that were read, with what the user enters into them. That stays with its line when they are read anew, and
 * comes back when the line does.
 */
export function useTypedLines<Line extends object>(read: Told<Line>, options: Options<Line>) {
  const [held, setHeld] = useState<Held<Line>>(() =>
    readAnew({ read, keys: [], from: [], lines: [], known: new Map() }, read, options),
  );
  if (held.read !== read) setHeld(readAnew(held, read, options));
  useUnsaved(useMemo(() => holdsEntered(held), [held]));
  const change = useCallback(
    (edit: (lines: Line[]) => Line[]) => setHeld(now => ({ ...now, lines: edit(now.lines) })),
    [],
  );
  /** The back end has taken them: reading them anew may fail, and they must not go again. */
  const sent = useCallback(
    ({ field }: Pick<QuantityRule<Line>, 'field'>) =>
      setHeld(now => {
        const lines = now.lines.map(line => ({ ...line, [field]: 0 }));
        return { ...now, from: lines, lines };
      }),
    [],
  );
  return [held.lines, change, sent] as const;
}
