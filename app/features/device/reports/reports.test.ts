/*
 * Checks the two calculations behind the reports: grouping a year's entries by branch, and turning
 * warehouse capacity into chart figures.
 */
import { detailsOf } from '@/components/charts/figure';
import { sumOf } from '@/utils/numbers';

import { usedCapacity } from './capacity';
import { branchesOf, yearOf } from './months';

const cost = (maChiNhanh: string, amount: number) => ({
  maChiNhanh,
  tenChiNhanh: `CN ${maChiNhanh}`,
  amount,
});

test("a branch's figures are its own, also where months lack some branches or name them in another order", () => {
  // February lacks branch 01, and December names the branches in the opposite order to March.
  const months: Record<number, ReturnType<typeof cost>[]> = {
    2: [cost('02', 5)],
    3: [cost('01', 10), cost('02', 7)],
    12: [cost('02', 1), cost('01', 2)],
  };
  // Months without a key become empty lists, so the year has all twelve.
  const branches = branchesOf(yearOf(month => months[month] ?? []));
  // `undefined` asks for all months at once, which gives the last figure of each row.
  const amounts = branches.map(({ tenChiNhanh, entriesOf }) => [
    tenChiNhanh,
    ...([2, 3, 12, undefined] as const).map(month => sumOf(entriesOf(month), ({ amount }) => amount)),
  ]);
  // For branch 01 that is 0 + 10 + 2 = 12.
  expect(amounts).toEqual([
    ['CN 02', 5, 7, 1, 13],
    ['CN 01', 0, 10, 2, 12],
  ]);
  // `branches[1]` is CN 01, which has no entry in February.
  expect(branches[1].entriesOf(2)).toEqual([]);
  expect(branchesOf(undefined)).toEqual([]);
});

test('calculates a warehouse’s capacity from its own months, and invents none for future months', () => {
  const capacity = {
    listKhoNPL: [],
    listChiNhanh: [],
    listSucChuaKhoNPL: [{ thang: 'T1', viTri_KeHoach: 100, viTri_SuDung: 120 }],
    listSucChuaKhoThanhPham: [
      { thang: 'T1', soKhoi_KeHoach: 30, soKhoi_SuDung: 12 },
      { thang: 'T2', soKhoi_KeHoach: 30, soKhoi_SuDung: undefined },
    ],
  };
  const monthOf = (kind: 1 | 3, index: number) => detailsOf(usedCapacity(kind, capacity), index);
  // Use above the plan is kept as it is, not capped at 100.
  expect(monthOf(1, 0)).toEqual([
    ['T1', ''],
    ['Kế hoạch', '100'],
    ['Sử dụng', '120'],
  ]);
  // Index 1 is the second month, T2, whose missing use must not turn into 0.
  expect(monthOf(3, 1)).toEqual([
    ['T2', ''],
    ['Kế hoạch', '30'],
    ['Sử dụng', undefined],
  ]);
});
