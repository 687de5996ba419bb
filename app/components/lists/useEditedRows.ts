import { useMemo, useState } from 'react';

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

/** The rows of a sheet as the user changes them. A change counts as saved when the back end took it, not before. */
export function useEditedRows<Row extends object>(told: Told<Row>, idOf: (row: Row) => Id) {
  const saved = asList(told);
  const [changes, setChanges] = useState<Changes<Row>>({ made: new Map(), taken: new Map() });

  const { rows, changed } = useMemo(() => {
    const edited: Row[] = [];
    const all = saved.map(row => {
      const taken = changes.taken.get(idOf(row));
      const known = taken?.over === row ? taken.row : row;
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

  return {
    rows,
    /** Those that differ from what the back end holds: what a save sends. */
    changed,
    edit: (row: Row, fields: Partial<Row>) =>
      setChanges(held => ({
        ...held,
        made: new Map(held.made).set(idOf(row), { ...held.made.get(idOf(row)), ...fields }),
      })),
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
