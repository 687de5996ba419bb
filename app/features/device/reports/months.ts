import { cellGrid } from '@/components/tables/cellGrid';
import { isAllOmitted } from '@/services/response/isAllOmitted';

import type { OfBranch } from './types';

export const MONTHS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;
export type Month = (typeof MONTHS)[number];

/** Year as the back end returns it: a list for each month, with an entry for each branch. */
export type Year<Entry> = Record<`thang${Month}`, Entry[]>;

export const yearOf = <Entry>(entriesOf: (month: Month) => Entry[]) =>
  Object.fromEntries(MONTHS.map(month => [`thang${month}`, entriesOf(month)])) as Year<Entry>;

export const entriesIn = <Entry>(year: Year<Entry> | undefined) =>
  year && MONTHS.flatMap(month => year[`thang${month}`]);

/** Branches with data in a year. `entriesOf` returns a branch's entries for one month, or for all months. */
export function branchesOf<Entry extends OfBranch>(year: Year<Entry> | undefined) {
  const cells = MONTHS.flatMap(month =>
    (year?.[`thang${month}`] ?? []).filter(entry => !isAllOmitted(entry)).map(entry => ({ month, entry })),
  );
  const grid = cellGrid(
    cells,
    ({ month }) => month,
    ({ entry }) => entry.maChiNhanh,
  );
  return grid.columns.map(({ entry: { maChiNhanh, tenChiNhanh } }) => ({
    tenChiNhanh,
    entriesOf: (month?: Month) =>
      (month ? [month] : MONTHS).flatMap(one => grid.cellsAt(one, maChiNhanh).map(({ entry }) => entry)),
  }));
}
