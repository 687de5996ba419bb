import type { PieFigure } from '@/components/charts/figure';
import { percentOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import type { Days, FixCounts } from './types';

const colors = ['#FF5733', '#33FF57', '#3357FF', '#FF33A6', '#33FFF5'];
const REST = { name: 'Còn lại', color: '#B833FF' };

const percent = (part: number, total: number) => `${toDecimals(percentOf(part, total) ?? 0, 1)}%`;

/** How much of it is mended. */
export const fixRate = ({ daXuLy, total }: FixCounts) => percent(daXuLy, total);

/** How the errors divide among the first five rows and all others. */
export function fixFigure<Row extends FixCounts>(
  rows: readonly Row[],
  nameOf: (row: Row) => string,
): PieFigure {
  const sumOf = (some: readonly Row[]) => some.reduce((sum, { total }) => sum + total, 0);
  const all = sumOf(rows);
  if (!all) return { slices: [] };
  const first = rows.slice(0, colors.length);
  const others = rows.slice(colors.length);
  const slices = first.map((row, index) => ({ name: nameOf(row), color: colors[index], value: row.total }));
  if (others.length) slices.push({ ...REST, value: sumOf(others) });
  return { slices: slices.map(slice => ({ ...slice, label: percent(slice.value, all) })) };
}

/** From the first second of the first day to the last one of the last. */
export const wholeDays = ({ from, to }: Days): Days => ({ from: `${from} 00:00:00`, to: `${to} 23:59:59` });
