/*
 * Builds the columns of the daily and the hourly sales tables and picks the hour mark to show.
 * Both tables start with the branch names; the daily one adds two day groups, the hourly one the
 * columns of its chosen view. `dayColumns` serves both, with the way of writing the rate passed
 * in, because the daily rate is computed while the hourly one comes with the record. In all of
 * them, undefined rows mean not loaded and leave the totals out, whereas an empty list gives
 * totals.
 */
import { namesOf } from '@/components/reports/WideReport';
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal, percentOf, sumOf } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { DailySalesRow, HourlySalesRecord, HourMark } from './types';

const whole = (value: number) => formatNumberWithoutDecimal(value);

/** At this font size, two groups of columns fit beside the branches' names, for totals of up to six digits. */
export const TEXT_SIZE = 11;
/**
 * With narrow amounts the widths make 100: 17.4 + 2 × (2 × 14.9 + 11.5). The columns of the other
 * hourly views also add up to the 82.6 beside the names, so a change here has to be carried over
 * to them.
 */
const [NAME, RATE] = [17.4, 11.5];
/**
 * The length includes the separators: "999,999" has 7 characters and stays narrow, "1,000,000" has
 * 9 and gets 19, which takes the table beyond 100.
 */
const widthFor = (sum: string) => (sum.length > 7 ? 19 : 14.9);

/**
 * Tells `dayColumns` where a row keeps the figures of one day, as the two tables have different
 * row types.
 */
interface Day<Row> {
  title: string;
  planned: (row: Row) => number;
  made: (row: Row) => number;
}

/** The plan and sales of a day, and how much of the plan was reached. */
function dayColumns<Row>(
  { title, planned, made }: Day<Row>,
  rows: readonly Row[] | undefined,
  rateText: (made: number, planned: number, row?: Row) => string,
): WideColumn<Row>[] {
  // Missing rows are summed as none, since the column widths need a text even before anything has
  // loaded.
  const [allPlanned, allMade] = [sumOf(rows ?? [], planned), sumOf(rows ?? [], made)];
  const column = (
    name: string,
    width: number,
    text: (row: Row) => string,
    total: string,
  ): WideColumn<Row> => ({
    title: name,
    group: title,
    width,
    align: 'right',
    text,
    total: rows && total,
  });
  // The width follows the total, normally the longest text of the column.
  const amounts = (name: string, of: (row: Row) => number, sum: string) =>
    column(name, widthFor(sum), row => whole(of(row)), sum);
  // The total's rate is asked for without a row, by which `toldRate` knows that it has to compute
  // it.
  return [
    amounts('KH', planned, whole(allPlanned)),
    amounts('TH', made, whole(allMade)),
    column('%', RATE, row => rateText(made(row), planned(row), row), rateText(allMade, allPlanned)),
  ];
}

/** Without a plan there is nothing to reach. */
const reached = (made: number, planned: number) => {
  // `percentOf` gives undefined when there is no plan, and the cell is then blank, unlike the "0
  // %" of the hourly table.
  const share = percentOf(made, planned);
  return share === undefined ? '' : `${whole(share)}%`;
};

export const dailyColumns = (
  before: string,
  day: string,
  rows: readonly DailySalesRow[] | undefined,
): WideColumn<DailySalesRow>[] => [
  namesOf('CHI NHÁNH', NAME, ({ tenCN }) => tenCN, rows && 'Tổng'),
  ...dayColumns(
    {
      title: `HÔM TRƯỚC\n${before}`,
      planned: ({ keHoachHomTruoc }) => keHoachHomTruoc,
      made: ({ doanhSoHomTruoc }) => doanhSoHomTruoc,
    },
    rows,
    reached,
  ),
  ...dayColumns(
    {
      title: `NGÀY\n${day}`,
      planned: ({ keHoachNgay }) => keHoachNgay,
      made: ({ doanhSoNgay }) => doanhSoNgay,
    },
    rows,
    reached,
  ),
];

export const hourViews = [
  { id: 'sales', name: 'Doanh số' },
  { id: 'compared', name: 'So sánh' },
  { id: 'teams', name: 'Số tổ' },
] as const;
export type HourView = (typeof hourViews)[number]['id'];

type Hour = HourlySalesRecord;

/** The back end returns the rate of each branch; the total rate is computed from the sums. */
const toldRate =
  (of: (row: Hour) => number) =>
  (made: number, planned: number, row?: Hour): string =>
    `${planned ? whole(row ? rounded(of(row), 1) : (100 * made) / planned) : 0} %`;

/**
 * A column of whole counts, written without thousands separators. Four of them at 20.65 fill the
 * 82.6 beside the names.
 */
const count = (
  group: string,
  title: string,
  of: (row: Hour) => number,
  rows: readonly Hour[] | undefined,
): WideColumn<Hour> => ({
  title,
  group,
  width: 20.65,
  align: 'right',
  text: row => String(of(row)),
  total: rows && String(sumOf(rows, of)),
});

/** Red for a branch that made less than the day before. */
const change = ({ chenhLech }: Hour) => (chenhLech < 0 ? AppColors.heart : AppColors.accent_winform);

/** Average of the branches' changes, not weighted by their sales. */
const averageChange = (rows: readonly Hour[]) =>
  rows.length ? sumOf(rows, ({ tyLe }) => rounded(tyLe, 1)) / rows.length : 0;

/**
 * Keyed by `HourView`, so a view added to `hourViews` does not compile until it has its columns
 * here.
 */
const columnsOf: Record<
  HourView,
  (before: string, day: string, rows: readonly Hour[] | undefined) => WideColumn<Hour>[]
> = {
  sales: (before, day, rows) => [
    ...dayColumns(
      {
        title: `HÔM TRƯỚC\n${before}`,
        planned: ({ ngayTruoc }) => ngayTruoc.ngayTruoc_KH_Ngay,
        made: ({ ngayTruoc }) => ngayTruoc.ngayTruoc_DoanhSoTH,
      },
      rows,
      toldRate(({ ngayTruoc }) => ngayTruoc.ngayTruoc_TyLe),
    ),
    ...dayColumns(
      {
        title: `NGÀY\n${day}`,
        planned: ({ ngaySearch }) => ngaySearch.ngaySearch_KH_Ngay,
        made: ({ ngaySearch }) => ngaySearch.ngaySearch_DoanhSoTH,
      },
      rows,
      toldRate(({ ngaySearch }) => ngaySearch.ngaySearch_TyLe),
    ),
  ],
  // Both columns take their colour from the difference in money, so a negative difference colours
  // the percentage as well. Their totals differ in kind: the money is summed, the percentages are
  // averaged.
  compared: (_before, _day, rows) => [
    {
      title: '$ CHÊNH LÊCH',
      group: 'SO SÁNH',
      width: 46,
      align: 'right',
      background: change,
      text: ({ chenhLech }) => `$ ${whole(chenhLech)}`,
      total: rows && `$ ${whole(sumOf(rows, ({ chenhLech }) => chenhLech))}`,
    },
    {
      title: '% CL',
      group: 'SO SÁNH',
      width: 36.6,
      align: 'right',
      background: change,
      // Rounded to one decimal before `whole`, the same step that `averageChange` takes for each
      // branch.
      text: ({ tyLe }) => `${whole(rounded(tyLe, 1))} %`,
      total: rows && `${whole(averageChange(rows))} %`,
    },
  ],
  teams: (_before, _day, rows) => [
    count('Số tổ tăng giảm', 'Tăng', ({ tang }) => tang, rows),
    count('Số tổ tăng giảm', 'Giảm', ({ giam }) => giam, rows),
    count('Số tổ TH KH', 'HT', ({ hoanThanh }) => hoanThanh, rows),
    count('Số tổ TH KH', 'Ko HT', ({ khong_HoanThanh }) => khong_HoanThanh, rows),
  ],
};

/**
 * The names column is the same in each view, so switching views replaces just the columns beside
 * it.
 */
export const hourlyColumns = (
  view: HourView,
  before: string,
  day: string,
  rows: readonly Hour[] | undefined,
): WideColumn<Hour>[] => [
  namesOf('CHI NHÁNH', NAME, ({ chiNhanh }) => chiNhanh, rows && 'Tổng'),
  ...columnsOf[view](before, day, rows),
];

/** The last one that has passed at a time, "HH:mm"; early in the morning the first to come. */
export const markAt = (marks: readonly HourMark[], time: string): HourMark | undefined =>
  marks.findLast(({ thoiGianKetThuc }) => formatDate(thoiGianKetThuc, 'HH:mm') <= time) ?? marks[0];
