import { inMonths } from '@/components/criteria/months';

import type { MonthRow } from './types';

/** Units that aren't branches. */
const others = [65, 999];
const isOther = ({ donViID }: MonthRow) => others.includes(donViID);

/** Turns "MM/YYYY" into a number to sort by. */
const orderOf = (month: string) => Number(month.slice(3) + month.slice(0, 2));

/** The latest month first, and in each the branches before the others. */
export const monthsOf = (rows: readonly MonthRow[]) =>
  inMonths([...rows.filter(row => !isOther(row)), ...rows.filter(isOther)]).sort(
    (a, b) => orderOf(b.key) - orderOf(a.key),
  );
