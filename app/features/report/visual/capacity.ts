/*
 * Draws capacity against plan, month by month and for the whole year. Both figures divide the
 * amounts by 1000 to match their unit, and take names and colours from the same tables, so a
 * series looks alike in both.
 */
import type { ColumnFigure } from '@/components/charts/figure';
import { formatNumber, percentOf, sumOf } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import { yearTitle } from './plans';
import type { Capacity } from './types';

const names = { doanhSo: 'Năng lực', keHoach: 'Kế hoạch' };
const colors = { doanhSo: '#6aa74f', keHoach: '#fe9900' };
const UNIT = 'Nghìn USD';
/**
 * The order of the series in both figures: plan first, then capacity.
 */
const fields = ['keHoach', 'doanhSo'] as const;

/** The plan is drawn as a line, so that twelve months fit on a small phone. */
export const monthsFigure = ({ results }: Capacity): ColumnFigure => ({
  unit: UNIT,
  categories: results.map(({ thang }) => `T${thang}`),
  series: fields.map(field => ({
    name: names[field],
    color: colors[field],
    quiet: true,
    draw: field === 'keHoach' ? 'line' : undefined,
    values: results.map(row => row[field] / 1000),
  })),
});

export function yearFigure({ results, yearNumber }: Capacity): ColumnFigure {
  if (!results.length) return { categories: [], series: [] };
  // Sums first and rounds afterwards, so the months' rounding errors don't add up; a negative
  // total becomes 0.
  const totalOf = (field: (typeof fields)[number]) =>
    Math.max(rounded(sumOf(results, row => row[field]) / 1000, 0), 0);
  // Worked out from the rounded totals, so it agrees with the columns: sums of 950,400 and
  // 1,000,000 become 950 and 1000, which gives 95%. Where there is no percentage, 0 is shown.
  const percent = rounded(percentOf(totalOf('doanhSo'), totalOf('keHoach')) ?? 0, 1);
  return {
    unit: UNIT,
    categories: [yearTitle(yearNumber)],
    series: [
      ...fields.map(field => ({ name: names[field], color: colors[field], values: [totalOf(field)] })),
      { name: '%', values: [percent], draw: 'texts', labels: [`${formatNumber(percent)}%`] },
    ],
  };
}
