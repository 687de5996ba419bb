import { useCallback, useState } from 'react';

import { asList, type MaybeList } from '@/utils/common';

type Id = string | number;

const none: ReadonlySet<Id> = new Set();
const noRows: never[] = [];

/**
 * Which of the rows are ticked. Give it all of them, also those that a search hides: "all" takes them too. Rows
 * that are gone are no longer chosen, nor when they come back.
 */
export function useSelection<Row>(told: MaybeList<Row>, idOf: (row: Row) => Id) {
  const rows = asList(told);
  const [ids, setIds] = useState(none);
  const chosen = ids.size ? rows.filter(row => ids.has(idOf(row))) : noRows;
  if (chosen.length < ids.size) setIds(new Set(chosen.map(idOf)));
  return {
    chosen,
    /** This and `toggle` stay the same while they tell the same, for lists that are drawn with them. */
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
    /** Something was done with these of `chosen`: they must not go along with the next ones. */
    untick: (done: readonly unknown[]) => {
      const rowsDone = new Set(done);
      const gone = new Set(chosen.filter(row => rowsDone.has(row)).map(idOf));
      setIds(held => new Set([...held].filter(id => !gone.has(id))));
    },
  };
}
