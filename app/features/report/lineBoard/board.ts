import type { ColumnFigure } from '@/components/charts/figure';
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors } from '@/theme';
import dayjs, { type DateLike } from '@/utils/dates';
import { checkAnd_GetNumber, formatNumber, percentOf } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { Clusters, Hours } from './requests';

const marks = [
  ['Dưới 95% kế hoạch', '#fc0d1b'],
  ['Từ 95% đến 100%', '#fffd38'],
  ['Vượt kế hoạch', '#72ac4d'],
] as const;

/** Index in `marks`, by the output of a cluster compared with its plan. */
export function markOf(made: number, plan: number) {
  if (made < plan) return rounded(percentOf(made, plan) ?? 0) < 95 ? 0 : 1;
  return made === plan ? 1 : 2;
}

/**
 * Chart of the clusters' output: the good pieces at the bottom, the rest above, and the plan as a horizontal
 * line.
 */
export function clustersFigure({ congDoan, nangSuat }: Clusters): ColumnFigure {
  if (!nangSuat.length) return { categories: [], series: [] };
  const rows = congDoan.map((_, index) => nangSuat[index] ?? { nangSuat: 0, chatLuong: 0, keHoach: 0 });
  const plan = Math.max(0, ...rows.map(({ keHoach }) => keHoach));
  return {
    stacked: true,
    categories: congDoan.map(({ tenCum }) => tenCum.toUpperCase()),
    series: [
      {
        name: 'Chất lượng',
        color: AppColors.orange,
        values: rows.map(({ chatLuong }) => chatLuong),
        labels: rows.map(({ chatLuong }) => (chatLuong > 0 ? undefined : '')),
      },
      ...marks.map(([name, color], mark) => ({
        name,
        color,
        values: rows.map(({ nangSuat: made, chatLuong, keHoach }) =>
          markOf(made, keHoach) === mark ? Math.max(made - chatLuong, 0) : undefined,
        ),
        labels: rows.map(({ nangSuat: made }) => (made ? `${formatNumber(made)}` : '')),
      })),
    ],
    levels: plan ? [{ name: 'Kế hoạch', value: plan, color: '#0066ff' }] : [],
  };
}

type Mark = Hours['mocGio'][number];
type HourRow = Hours['dataMocGio'][number];

/** The marks are times of the day, whichever day is looked at. */
const minuteOf = (time: DateLike) => dayjs(time).hour() * 60 + dayjs(time).minute();

const madeIn = (row: HourRow, { soTT }: Mark) =>
  checkAnd_GetNumber((row as Record<string, unknown>)[`moc${soTT}`]);

/**
 * Colour of an hour that has ended without output: red for a fault, yellow for the first cluster and the last
 * hours of the shift.
 */
export function gapColor(row: HourRow, mark: Mark, marks: number, now: DateLike) {
  if (minuteOf(mark.thoiGianKetThuc) > minuteOf(now) || madeIn(row, mark) > 0) return undefined;
  return row.stt === 1 || mark.soTT >= marks - 1 ? AppColors.yellow : AppColors.red;
}

const isNow = ({ thoiGianBatDau, thoiGianKetThuc }: Mark, now: DateLike) =>
  minuteOf(thoiGianBatDau) <= minuteOf(now) && minuteOf(now) <= minuteOf(thoiGianKetThuc);

export const rowsOf = ({ dataMocGio }: Hours, run: number) =>
  dataMocGio.filter(({ danChuyenID }) => danChuyenID === run);

/** A row for each hour mark, a column for each cluster. */
export const hourColumns = (rows: HourRow[], marks: number, now: DateLike): WideColumn<Mark>[] => [
  {
    title: 'MỐC GIỜ',
    width: 24,
    total: 'TỔNG',
    bold: true,
    text: ({ tenMocGio }) => tenMocGio,
    background: mark => (isNow(mark, now) ? AppColors.yellow : undefined),
  },
  ...rows.map((row): WideColumn<Mark> => ({
    title: row.tenCum,
    width: Math.max(76 / rows.length, 13),
    align: 'center',
    total: formatNumber(row.thucHien),
    text: mark => formatNumber(madeIn(row, mark)),
    background: mark => gapColor(row, mark, marks, now),
  })),
];

/** What the last cluster hands over is what the line has made. */
export function lineTotal(rows: HourRow[]) {
  const { keHoach, thucHien } = rows.at(-1) ?? { keHoach: 0, thucHien: 0 };
  return { keHoach, thucHien, percent: rounded(percentOf(thucHien, keHoach) ?? 0, 0) };
}
