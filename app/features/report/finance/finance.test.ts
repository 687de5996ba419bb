/*
 * Checks the figures of the finance reports without rendering a screen: periods, tables, totals,
 * cell colours and the merging of approved months. Most tests feed a few rows to a table builder
 * and read the resulting columns as text. Where a result depends on today, the test passes the day
 * in, so it gives the same result on any date.
 */
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors } from '@/theme';
import dayjs from '@/utils/dates';

import { monthsOnNewest, ticksOf } from './approvedMonths';
import { loanColumns, type MoneyColumn, moveColumns, paymentColumns } from './cash';
import { firstDays, monthSoFar } from './periods';
import { productivityColumns } from './productivity';
import { profitTable } from './profit';
import { attendanceTable, daysToShow, hoursTable } from './workforce';

/** A table as it is read: each column's heading, cells and total. */
const drawn = <Row>(columns: readonly WideColumn<Row>[], rows: readonly Row[]) =>
  columns.map(({ title, text, total }) => [title, ...rows.map((row, index) => text(row, index)), total]);

test('starts a report with its most common period', () => {
  // Turns a period into its two dates as text, which makes a wrong bound easy to read in a
  // failure.
  const written = (first: keyof typeof firstDays, day: string) => {
    const { from, to } = firstDays[first](dayjs(day));
    return [from, to].map(one => one.format('DD/MM/YYYY')).join(' ');
  };
  // The whole month is meant here, so the end lies after the given day.
  expect(written('thisMonth', '2024-03-15')).toBe('01/03/2024 31/03/2024');
  // A month before 31 March is 29 February, as dayjs falls back to the last day that exists; the
  // start of that month is then taken.
  expect(written('twoMonths', '2024-03-31')).toBe('01/02/2024 31/03/2024');
  expect(written('monthSoFar', '2024-03-15')).toBe('01/03/2024 15/03/2024');
  // Crosses into a leap February, so the day before 1 March is the 29th.
  expect(written('sinceYesterday', '2024-03-01')).toBe('29/02/2024 01/03/2024');
  // A month that is over ends on its own last day, since 29 February isn't after 15 March.
  expect(monthSoFar(dayjs('2024-02-10'), dayjs('2024-03-15')).to.format('DD/MM')).toBe('29/02');
});

test('a year of profit has a line for every branch, also for those that opened or closed in it', () => {
  const profit = (thang: number, maCN: string, loiNhuan: number) => ({ thang, maCN, tenCN: maCN, loiNhuan });
  // The rows come unsorted and with gaps: 'closed' has only March, two other branches only
  // January. The table must still have a line for each of the four.
  const { branches, columns } = profitTable([
    profit(3, 'closed', 5),
    profit(3, 'A', -1234),
    ...[profit(1, 'A', 10), profit(1, 'Xưởng CN Thêu - Bông', 20), profit(1, 'C', 30)],
  ]);
  // Each inner array is one column: heading, a cell for each branch, total. A has -1,234 + 10 =
  // -1,224, and the grand total is -1,224 + 20 + 30 + 5 = -1,169. Months run from the newest, a
  // missing one reads '0', and the long branch name is cut to 'Bông'.
  expect(drawn(columns, branches)).toEqual([
    ['Chi nhánh', 'A', 'Bông', 'C', 'closed', 'Tổng'],
    ['Tổng', '-1,224', '20', '30', '5', '-1,169'],
    ['Tháng 3', '-1,234', '0', '0', '5', '-1,229'],
    ['Tháng 1', '10', '20', '30', '0', '60'],
  ]);
});

test('calculates the overall productivity from sums, and marks the best and worst of a working day', () => {
  const chinhanh = ['A', 'B', 'C'].map((maCN, STT) => ({ maCN, tenCN: maCN, STT }));
  // `doanhSo` is set to the product of the other two, so dividing its sum by the sum of `soCong`
  // gives a weighted average.
  const cell = (ngay: string, maCN: string, nangSuat: number, soCong: number) => ({
    ngay,
    maCN,
    nangSuat,
    soCong,
    doanhSo: nangSuat * soCong,
  });
  // The entry with code '0' is expected as the average of the total line; B and C have none and
  // stay blank.
  const columns = productivityColumns({
    chinhanh,
    binhQuan: [
      { maChiNhanh: '0', nangSuat: 21 },
      { maChiNhanh: 'A', nangSuat: 20.5 },
    ],
    data: [
      ...[cell('2024-03-04', 'A', 20, 100), cell('2024-03-04', 'B', 30, 300), cell('2024-03-04', 'C', 0, 0)],
      ...[cell('2024-03-03', 'A', 10, 1), cell('2024-03-05', 'B', 9, 0)],
    ],
  });
  // On 04/03 the total is (20 × 100 + 30 × 300) / 400 = 27.5, where a plain mean of 20 and 30
  // would give 25. On 05/03 `soCong` is 0, so there is nothing to divide by and the total stays
  // blank.
  expect(drawn(columns, chinhanh)).toEqual([
    ['Chi nhánh', 'A', 'B', 'C', 'Tổng'],
    ['NSLĐ BQ', '20.5', '', '', '21'],
    ['03/03', 10, '', '', '10.0'],
    ['04/03', 20, 30, '', '27.5'],
    ['05/03', '', 9, '', ''],
  ]);
  // Skips the name and average columns, which leaves one column for each day.
  const marks = columns.slice(2).map(({ background }) => chinhanh.map(branch => background?.(branch)));
  const { grey, red, success } = AppColors;
  // 3 March 2024 is a Sunday and grey throughout. On Monday the lowest is red and the highest has
  // the success colour, while C with 0 isn't marked. On Tuesday the only value, 9, is red.
  expect(marks).toEqual([
    [grey, grey, grey],
    [red, success, undefined],
    [undefined, red, undefined],
  ]);
});

test('amounts say 0 or nothing as their report wants it, and add up', () => {
  const read = <Row>(columns: readonly MoneyColumn<Row>[], rows: Row[]) =>
    columns.map(({ text, sum }) => [...rows.map((row, index) => text(row, index)), sum?.(rows)]);
  // Spaces around the name must go, and a debit of 0 must leave its cell empty. These columns have
  // no totals.
  const move = { isParent: false, accountName: ' Tiền mặt ', debitAccount: 0, creditAccount: 1234567 };
  expect(read(moveColumns, [move])).toEqual([
    ['Tiền mặt', undefined],
    ['', undefined],
    ['1,234,567', undefined],
  ]);
  // 0.5 reads '1' and the sum of 2.5 reads '3', as halves are rounded up. The second currency is 0
  // throughout, so even its total is blank.
  const payments = [0.5, 2].map(tienVND => ({ noiDung: 'Lương', tienVND, tienNgoaiTe: 0 }));
  expect(read(paymentColumns, payments).slice(1)).toEqual([
    ['1', '2', '3'],
    ['', '', ''],
  ]);
  // The opposite of the payments: a 0 is written out, and a negative amount keeps its minus sign
  // in the row and in the total.
  const loan = { nganHang: 'SMB', tenNganHang: 'Sao Mai', hanMuc: 0, daSuDung: 1000, conLai: -1000 };
  expect(read(loanColumns, [loan])).toEqual([
    ['Sao Mai - SMB', 'TỔNG'],
    ['0', '0'],
    ['1,000', '1,000'],
    ['-1,000', '-1,000'],
  ]);
});

test('people are counted by unit, day and kind, also where some are missing', () => {
  const count = (ngay: string, donViID: number, idloaiLaoDong: number, soLuong: number) => ({
    ngay,
    donViID,
    tenDonVi: `Đơn vị ${donViID}`,
    idloaiLaoDong,
    soLuong,
  });
  // The later day comes first, and one day carries a time of day while the others don't. Both
  // forms must be read as days, and the days sorted.
  const { units, columns } = attendanceTable([
    count('2024-03-15T00:00:00', 2, 1, 7),
    ...[count('2024-03-14', 1, 1, 12), count('2024-03-14', 1, 3, 30)],
  ]);
  // The column of units belongs to no day; after it each day has four columns, three kinds and
  // their total.
  expect(columns.map(({ group }) => group)).toEqual([
    undefined,
    ...Array(4).fill('14/03'),
    ...Array(4).fill('15/03'),
  ]);
  // The slice covers the units, all of 14/03 and the first column of 15/03. A missing count is
  // blank in its own cell but 0 in the totals: unit 2 has no one on the 14th, unit 1 has 12 + 30 =
  // 42.
  expect(drawn(columns, units).slice(0, 6)).toEqual([
    ['ĐƠN VỊ', 'Đơn vị 2', 'Đơn vị 1', 'TỔNG'],
    ['NV', '', 12, 12],
    ['PT', '', '', 0],
    ['CN', '', 30, 30],
    ['TỔNG', 0, 42, 42],
    ['NV', 7, '', 7],
  ]);
});

test('hours stand against the plan of 9; units that had no work lower no average', () => {
  const month = dayjs('2024-03-01');
  const hours = (day: number, donViID: number, gioLamViec: number) => ({
    ngay: `2024-03-0${day}`,
    donViID,
    tenDonVi: `Đơn vị ${donViID}`,
    gioLamViec,
  });
  const rows = [hours(1, 1, 8), hours(2, 1, 9), hours(4, 1, 10), hours(5, 1, 10.5), hours(1, 2, 0)];
  // With 5 March as today, the table stops at day 5 although the month has 31.
  const { units, columns } = hoursTable(rows, month, dayjs('2024-03-05'));
  // Unit 1 averages (8 + 9 + 10 + 10.5) / 4 = 9.375, shown as 9.4, which is 104 % of 9; day 3 has
  // no entry and doesn't count. Unit 2 with its 0 hours is left out of the totals, so day 1 has
  // 8.0 and not 4.0.
  expect(drawn(columns, units)).toEqual([
    ['ĐƠN VỊ', 'Đơn vị 1', 'Đơn vị 2', 'TỔNG'],
    ['KH', 9, 9, 9],
    ['TH', '9.4', '0.0', '9.4'],
    ['%', '104 %', '0 %', '104 %'],
    ['1', 8, 0, '8.0'],
    ['2', 9, '', '9.0'],
    ['3', '', '', ''],
    ['4', 10, '', '10.0'],
    ['5', 10.5, '', '10.5'],
  ]);
  const { white, accent, lightBlue1, yellow, red } = AppColors;
  // Drops the four leading columns to reach the days. Unit 1 shows the steps: 8 is below the plan,
  // 9 meets it, day 3 is a Sunday without hours, then 10 and 10.5 exceed it.
  expect(columns.slice(4).map(({ background }) => background?.(units[0]))).toEqual([
    white,
    accent,
    lightBlue1,
    yellow,
    red,
  ]);
  // February 2024 has 29 days; the given day outside it, 1 March, is added as the 30th.
  expect(daysToShow(dayjs('2024-02-01'), ['2024-03-01'], dayjs('2024-03-05'))).toHaveLength(30);
});

// Each case lists own ticks, states known before, what is stored now and what must be sent. In the
// second, month 2 is stored and was known, so its absence from the own ticks means it was taken
// back. In the third, month 2 was known but isn't stored, so it is sent again.
test.each([
  ['others have approved one too', [1, 2], [[1]], [1, 3], [1, 2, 3]],
  ['one that may be stored is taken back', [1], [[1], [1, 2]], [1, 2], [1]],
  ['what was sent got lost', [1, 2], [[1], [1, 2]], [1], [1, 2]],
])('of the approved months go out, where %s', (_, own, known, approved, sent) =>
  expect(monthsOnNewest(ticksOf(own), known.map(ticksOf), approved)).toEqual(sent),
);
