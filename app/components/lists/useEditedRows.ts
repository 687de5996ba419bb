import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { asList, isEqual_OBJECT, type Told } from '@/utils/common';

import { useUnsaved } from '../unsaved/unsaved';

type Id = string | number;

/** A row, and the one it came of. */
interface Over<Row> {
  over: Row;
  row: Row;
}

interface Changes<Row> {
  /** What the user has changed and the back end hasn't taken yet. */
  made: ReadonlyMap<Id, Partial<Row>>;
  /** What it has taken, over the row as it was loaded; a row loaded anew knows better. */
  taken: ReadonlyMap<Id, Over<Row>>;
}

interface Options<Row> {
  asks?: boolean;
  /** What was changed before and not stored, to go on with. */
  begun?: Changes<Row>['made'];
}

const changesOf = <Row extends object>(row: Row, made: Partial<Row> = {}) =>
  Object.fromEntries(
    Object.entries(made).filter(([field, value]) => !isEqual_OBJECT(row[field as keyof Row], value)),
  ) as Partial<Row>;

const knownOf = <Row>(row: Row, taken?: Over<Row>) => (taken?.over === row ? taken.row : row);

/** The very same row as long as neither has changed: then it needn't be drawn again while others are edited. */
function edited<Row extends object>(known: Row, made: Partial<Row>, before: WeakMap<object, Over<Row>>): Row {
  const held = before.get(made);
  if (held?.over === known) return held.row;
  const fields = changesOf(known, made);
  const row = Object.keys(fields).length ? { ...known, ...fields } : known;
  before.set(made, { over: known, row });
  return row;
}

/** What changes in a row; worked out from it as it is by then where a photo may be ready only after others have gone. */
export type Edit<Row> = Partial<Row> | ((now: Row) => Partial<Row>);
/** Changes one row. */
export type EditRow<Row> = (change: Edit<Row>) => void;

/**
 * The rows of a sheet as the user changes them. A change counts as saved when the back end took it, not before: until
 * then the screen `asks` before it is left, where nothing else sees to that.
 */
export function useEditedRows<Row extends object>(
  told: Told<Row>,
  idOf: (row: Row) => Id,
  { asks = true, begun = new Map() }: Options<Row> = {},
) {
  const saved = asList(told);
  const [changes, setChanges] = useState<Changes<Row>>({ made: begun, taken: new Map() });

  const [before] = useState(() => new WeakMap<Partial<Row>, Over<Row>>());
  const { rows, changed } = useMemo(() => {
    const all = saved.map(row => {
      const id = idOf(row);
      const known = knownOf(row, changes.taken.get(id));
      const made = changes.made.get(id);
      return { known, now: made ? edited(known, made, before) : known };
    });
    return {
      rows: all.map(({ now }) => now),
      changed: all.filter(({ known, now }) => now !== known).map(({ now }) => now),
    };
    // `idOf` is a field's name, whatever function says it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [saved, changes]);

  useUnsaved(asks && changed.length > 0);

  const latest = useRef({ saved, idOf });
  useEffect(() => {
    latest.current = { saved, idOf };
  });

  /** The same function at every drawing. */
  const edit = useCallback(
    (row: Row, change: Edit<Row>) =>
      setChanges(held => {
        const { saved: loaded, idOf: keyOf } = latest.current;
        const id = keyOf(row);
        const made = held.made.get(id);
        const now = loaded.find(other => keyOf(other) === id) ?? row;
        const next =
          typeof change === 'function' ? change({ ...knownOf(now, held.taken.get(id)), ...made }) : change;
        return { ...held, made: new Map(held.made).set(id, { ...made, ...next }) };
      }),
    [],
  );

  return {
    rows,
    /** Those that differ from what the back end holds: what a save sends. */
    changed,
    made: changes.made,
    edit,
    /** Drops what isn't saved. */
    revert: () => setChanges(held => ({ ...held, made: new Map() })),
    /**
     * To be called with the rows that were sent, when the back end has taken them. What was changed while they
     * were under way stays to be saved. `stored` gives what the reply adds, such as a new row's id.
     */
    accept: (sent: readonly Row[], stored?: (row: Row) => Partial<Row>) =>
      setChanges(held => {
        const made = new Map(held.made);
        const taken = new Map(held.taken);
        for (const row of sent) {
          const id = idOf(row);
          const over = latest.current.saved.find(other => idOf(other) === id);
          if (over) taken.set(id, { over, row: { ...row, ...stored?.(row) } });
          made.set(id, changesOf(row, made.get(id)));
        }
        return { made, taken };
      }),
  };
}
