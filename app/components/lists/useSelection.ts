import { useCallback, useState } from 'react';

import { asList, type MaybeList } from '@/utils/common';

type Id = string | number;

const none: ReadonlySet<Id> = new Set();
const noRows: never[] = [];

/**
 * Selected rows of a list. Pass all rows, also those that a search hides, as `all` selects them, too. Rows that
 * disappear are deselected, and stay so when they come back.
 */
export function useSelection<Row>(told: MaybeList<Row>, idOf: (row: Row) => Id) {
  const rows = asList(told);
  const [ids, setIds] = useState(none);
  const chosen = ids.size ? rows.filter(row => ids.has(idOf(row))) : noRows;
  if (chosen.length < ids.size) setIds(new Set(chosen.map(idOf)));
  return {
    chosen,
    /**
     * Like `toggle`, stays the same function as long as its results do, so that rows don't re-render
     * needlessly.
     */
    isChosen: useCallback((row: Row) => ids.has(idOf(row)), [ids, idOf]),
    toggle: useCallback(
      (row: Row) =>
        setIds(held => {
          const next = new Set(held);
          if (!next.delete(idOf(row))) next.add(idOf(row));
          return next;
        }),
      [idOf],
    ),
    all: () => setIds(new Set(rows.map(idOf))),
    clear: () => setIds(none),
    /** Deselects rows that have been processed, so that the next action doesn't include them. */
    untick: (done: readonly unknown[]) => {
      const rowsDone = new Set(done);
      const gone = new Set(chosen.filter(row => rowsDone.has(row)).map(idOf));
      setIds(held => new Set([...held].filter(id => !gone.has(id))));
    },
  };
}
