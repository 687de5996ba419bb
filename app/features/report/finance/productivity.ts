/*
 * Builds the columns of a wide table whose rows are branches: the name, the average, then a column
 * for each day of the grid. The entries are first laid out by branch and day, while the averages
 * come from a list of their own, looked up by code. In a day's column the text, the mark and the
 * ink go through the same lookup, so they speak of the same figure.
 */
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors, inkOn } from '@/theme';
import dayjs from '@/utils/dates';
import { sumOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import { byDay } from './byDay';
import type { Productivity } from './types';

type Branch = Productivity['chinhanh'][number];
type BranchDay = Productivity['data'][number];

const ALL = '0';

/** Sales per working day of one person, over all listed branches. */
function ratioOf(cells: readonly BranchDay[]) {
  // The sums are divided, not the branch ratios averaged: sales of 300 in 10 days and 100 in 30
  // days give 400 / 40 = 10, where the mean of 30 and 3.3 would be too high. Without working days
  // the result is blank, which avoids a division by zero.
  const workDays = sumOf(cells, ({ soCong }) => soCong);
  return workDays ? toDecimals(sumOf(cells, ({ doanhSo }) => doanhSo) / workDays, 1) : '';
}

/** Each branch with its average, then day by day; the lowest and the highest of each working day are marked. */
export function productivityColumns({ chinhanh, binhQuan, data }: Productivity): WideColumn<Branch>[] {
  if (!chinhanh.length && !data.length) return [];
  const grid = byDay(data, ({ maCN }) => maCN);
  const averageOf = (code: string) =>
    binhQuan.find(({ maChiNhanh }) => maChiNhanh === code)?.nangSuat?.toString() ?? '';
  return [
    { title: 'Chi nhánh', width: 30, bold: true, text: ({ tenCN }) => tenCN, total: 'Tổng' },
    {
      title: 'NSLĐ BQ',
      width: 16,
      align: 'right',
      bold: true,
      text: ({ maCN }) => averageOf(maCN),
      total: averageOf(ALL),
      background: () => AppColors.yellow,
    },
    ...grid.days.map((day): WideColumn<Branch> => {
      // Takes the first entry of a branch and day, and 0 if there is none.
      const valueOf = ({ maCN }: Branch) => grid.cellsAt(maCN, day)[0]?.nangSuat ?? 0;
      // Zeros are left out, or a branch without a figure would be the lowest of the day.
      const values = chinhanh.map(valueOf).filter(Boolean);
      const [lowest, highest] = [Math.min(...values), Math.max(...values)];
      const isSunday = dayjs(day).day() === 0;
      const markOf = (branch: Branch) => {
        const value = valueOf(branch);
        if (isSunday) return AppColors.grey;
        if (value <= 0) return undefined;
        // The lowest is tested first, so a single figure, or several equal ones, turn red. Of 12,
        // 0 and 20 the first is red, the second unmarked and the third has the success colour.
        return value === lowest ? AppColors.red : value === highest ? AppColors.success : undefined;
      };
      return {
        title: dayjs(day).format('DD/MM'),
        width: 13,
        align: 'right',
        headColor: isSunday ? AppColors.grey : undefined,
        text: branch => (valueOf(branch) > 0 ? valueOf(branch) : ''),
        total: ratioOf(chinhanh.flatMap(({ maCN }) => grid.cellsAt(maCN, day))),
        background: markOf,
        color: branch => {
          const mark = markOf(branch);
          return mark && inkOn(mark);
        },
      };
    }),
  ];
}
