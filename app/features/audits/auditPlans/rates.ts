import type { ColumnFigure } from '@/components/charts/figure';
import { cellGrid } from '@/components/tables/cellGrid';
import { AppColors } from '@/theme';
import dayjs, { type Day, formatDate } from '@/utils/dates';
import { formatNumberWithDecimal, sumOf } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { AuditRates } from './types';

export const MONTH = 'MM/YYYY';

/** Months that can be selected. */
export const monthBounds = { min: dayjs('2012-02-01'), max: 'today' as const };

export interface Months {
  from: Day;
  to: Day;
}

/** Each from the first to the last. */
export const monthsOf = ({ from, to }: Months): string[] =>
  Array.from(
    { length: Math.max(to.startOf('month').diff(from.startOf('month'), 'month') + 1, 0) },
    (_, index) => from.startOf('month').add(index, 'month').format(MONTH),
  );

const sum = (numbers: readonly number[]) => sumOf(numbers, number => number);
export const mean = (numbers: readonly number[]) => (numbers.length ? sum(numbers) / numbers.length : 0);

/** A branch's rate over several months, from the results of each. */
export type RangeRate = (months: readonly (readonly number[])[]) => number;

/** Each month counts once, and as 0 without an audit. */
export const overAllMonths: RangeRate = months => mean(months.map(mean));

const written = (value: number) => rounded(value, 2);

/** Each month with audits counts once; those without any don't. */
export const overAuditedMonths: RangeRate = months =>
  mean(months.filter(({ length }) => length).map(rates => written(mean(rates))));

/** Each audit counts once, whatever its month. */
export const overAudits: RangeRate = months => mean(months.flat());

export const rateText = (rate: number) => formatNumberWithDecimal(rate, 2);

/** A line of the report: a branch, or the company. */
export interface RateLine {
  donViID: number;
  tenTat: string;
  tenDonVi: string;
  total: number;
  /** By month. */
  months: number[];
}

/** The branches' rates as they are written, and their average. */
export function ratesOf({ ds_donvi, ds_diem }: AuditRates, months: readonly string[], rangeRate: RangeRate) {
  const grid = cellGrid(
    ds_diem,
    ({ donViID }) => donViID,
    ({ ngayDanhGia }) => formatDate(ngayDanhGia, MONTH),
  );
  const lines = ds_donvi.map((branch): RateLine => {
    const results = months.map(month => grid.cellsAt(branch.donViID, month).map(({ tyLe }) => tyLe));
    return {
      ...branch,
      total: written(rangeRate(results)),
      months: results.map(result => written(mean(result))),
    };
  });
  const average = {
    tenTat: 'TB QEL',
    total: written(mean(lines.map(({ total }) => total))),
    months: months.map((_, index) => written(mean(lines.map(line => line.months[index])))),
  };
  return { lines, average };
}
export type Rates = ReturnType<typeof ratesOf>;

/** Best first. Branches with the same rate share a place, and the next one gets the following number. */
export function ranked(lines: readonly RateLine[]) {
  const sorted = [...lines].sort((a, b) => b.total - a.total);
  const totals = [...new Set(sorted.map(({ total }) => total))];
  return sorted.map(line => ({ ...line, place: totals.indexOf(line.total) + 1 }));
}

const figureOf = (lines: readonly Pick<RateLine, 'tenTat' | 'total'>[]): ColumnFigure => ({
  categories: lines.map(({ tenTat }) => tenTat.toUpperCase()),
  series: [{ name: 'TH', draw: 'line', color: '#0066ff', values: lines.map(({ total }) => total) }],
});

/** The company's average stands behind the branches. */
export const rateFigure = ({ lines, average }: Rates) => figureOf([...lines, average]);

/** Shows the company's average as a horizontal line across the branches. */
export const rateFigureWithLevel = ({ lines, average }: Rates): ColumnFigure => ({
  ...figureOf(lines),
  levels: [{ name: average.tenTat, value: average.total, color: AppColors.yellow2 }],
});
