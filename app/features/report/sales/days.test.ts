/*
 * Reads the column definitions as a table of texts, so that each expectation shows the rows with
 * their totals beneath. The cases set totals that come from sums against those that come from
 * averages, and an empty list against one that has not loaded.
 */
import type { WideColumn } from '@/components/tables/WideTable';

import { dailyColumns, hourlyColumns, markAt } from './days';
import type { HourlySalesRecord } from './types';

const textsOf = <Row>(columns: WideColumn<Row>[], rows: Row[]) => [
  ...rows.map(row => columns.map(({ text }) => text(row, 0))),
  columns.map(({ total }) => total),
];

test('the rate of all branches is that of their sums, and there is none without a plan', () => {
  const row = (tenCN: string, figures: number[]) => {
    // Plan and sales of the day before, then plan and sales of the day.
    const [keHoachHomTruoc, doanhSoHomTruoc, keHoachNgay, doanhSoNgay] = figures;
    return { tenCN, keHoachHomTruoc, doanhSoHomTruoc, keHoachNgay, doanhSoNgay };
  };
  // The total is 3500 / 4000 = 87.5%, shown as 88%; averaging 50% and 100% would give 75%. Branch
  // A has no plan for the day, yet its 40 counts towards the total.
  const rows = [row('A', [1000, 500, 0, 40]), row('B', [3000, 3000, 1000, 960])];
  expect(textsOf(dailyColumns('', '', rows), rows)).toEqual([
    ['A', '1,000', '500', '50%', '0', '40', ''],
    ['B', '3,000', '3,000', '100%', '1,000', '960', '96%'],
    ['Tổng', '4,000', '3,500', '88%', '1,000', '1,000', '100%'],
  ]);
  // Without rows the totals are left out rather than shown as 0.
  expect(dailyColumns('', '', undefined).every(({ total }) => total === undefined)).toBe(true);
});

test('the change of all branches is their plain average in percent, whatever they make', () => {
  const hour = (chenhLech: number, tyLe: number, plan: number): HourlySalesRecord => ({
    chiNhanh: 'A',
    ngayTruoc: { ngayTruoc_KH_Ngay: 0, ngayTruoc_DoanhSoTH: 10, ngayTruoc_TyLe: 77 },
    ngaySearch: { ngaySearch_KH_Ngay: plan, ngaySearch_DoanhSoTH: 50, ngaySearch_TyLe: 49.96 },
    chenhLech,
    tyLe,
    tang: 2,
    giam: 1,
    hoanThanh: 3,
    khong_HoanThanh: 0,
  });
  // The average is (10 + 30) / 2 = 20, although the differences are -900 and 100. In the sales
  // view the total is 100 / 400 = 25%, not the told 49.96.
  const rows = [hour(-900, 10, 100), hour(100, 30, 300)];
  expect(textsOf(hourlyColumns('compared', '', '', rows), rows)).toEqual([
    ['A', '$ -900', '10 %'],
    ['A', '$ 100', '30 %'],
    ['Tổng', '$ -800', '20 %'],
  ]);
  expect(textsOf(hourlyColumns('sales', '', '', rows), rows)[2]).toEqual([
    ...['Tổng', '0', '20', '0 %', '400', '100', '25 %'],
  ]);
  // An empty list has loaded, so its totals are zeros.
  expect(textsOf(hourlyColumns('sales', '', '', []), [])).toEqual([
    ['Tổng', '0', '0', '0 %', '0', '0', '0 %'],
  ]);
});

test('the hour that has passed last is the first to be shown', () => {
  const marks = ['09:30', '11:30'].map((time, soTT) => ({
    soTT,
    tenMocGio: time,
    thoiGianKetThuc: `2026-03-02T${time}:00+07:00`,
  }));
  // 08:00 precedes both marks and gets the first; at 11:29 the second has not ended yet.
  expect(['08:00', '11:29', '20:00'].map(time => markAt(marks, time)?.soTT)).toEqual([0, 0, 1]);
  expect(markAt([], '08:00')).toBeUndefined();
});
