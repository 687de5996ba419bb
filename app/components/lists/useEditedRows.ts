import { useEffect, useMemo, useRef, useState } from 'react';

import { asList, type Told } from '@/utils/common';

type Id = string | number;

interface Changes<Row> {
  /** What the user has changed and the back end hasn't taken yet. */
  made: ReadonlyMap<Id, Partial<Row>>;
  /** What it has taken, over the row as it was loaded; a row loaded anew knows better. */
  taken: ReadonlyMap<Id, { over: Row; row: Row }>;
}

const changesOf = <Row extends object>(row: Row, made: Partial<Row> = {}) =>
  Object.fromEntries(
    Object.entries(made).filter(([field, value]) => row[field as keyof Row] !== value),
  ) as Partial<Row>;

const knownOf = <Row>(row: Row, taken?: { over: Row; row: Row }) => (taken?.over === row ? taken.row : row);

/** The rows of a sheet as the user changes them. A change counts as saved when the back end took it, not before. */
export function useEditedRows<Row extends object>(told: Told<Row>, idOf: (row: Row) => Id) {
  const saved = asList(told);
  const [changes, setChanges] = useState<Changes<Row>>({ made: new Map(), taken: new Map() });

  const { rows, changed } = useMemo(() => {
    const edited: Row[] = [];
    const all = saved.map(row => {
      const known = knownOf(row, changes.taken.get(idOf(row)));
      const made = changesOf(known, changes.made.get(idOf(row)));
      if (!Object.keys(made).length) return known;
      const next = { ...known, ...made };
      edited.push(next);
      return next;
    });
    return { rows: all, changed: edited };
    // `idOf` is a field's name, whatever function says it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [saved, changes]);

  const loaded = useRef(saved);
  useEffect(() => {
    loaded.current = saved;
  }, [saved]);

  return {
    rows,
    /** Those that differ from what the back end holds: what a save sends. */
    changed,
    /** `fields` can be worked out from the row as it is then: a photo may be ready only after others have gone. */
    edit: (row: Row, fields: Partial<Row> | ((now: Row) => Partial<Row>)) =>
      setChanges(held => {
        const id = idOf(row);
        const made = held.made.get(id);
        const now = loaded.current.find(other => idOf(other) === id) ?? row;
        const next =
          typeof fields === 'function' ? fields({ ...knownOf(now, held.taken.get(id)), ...made }) : fields;
        return { ...held, made: new Map(held.made).set(id, { ...made, ...next }) };
      }),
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
          const over = saved.find(other => idOf(other) === id);
          if (over) taken.set(id, { over, row: { ...row, ...stored?.(row) } });
          made.set(id, changesOf(row, made.get(id)));
        }
        return { made, taken };
      }),
  };
}
