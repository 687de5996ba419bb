import { formatNumberWithDecimal } from '@/utils/numbers';

import { achievement, ranked, totalOf } from './sales';
import type { BonusEntry } from './types';

const entry = (name: string, planned: number, achieved: number, more?: Partial<BonusEntry>): BonusEntry => ({
  maBoPhan: name,
  tenChiNhanh: name,
  tenBoPhan: name,
  thoiGian: '',
  doanhSoKeHoach: planned,
  doanhSoThucHien: achieved,
  tongThuong: 600,
  ...more,
});

test.each<[planned: number, achieved: number, percent: string]>([
  [3, 2, '67'],
  [200, 57, '29'],
  [0, 0, '0'],
  [0, 650, '0'],
])('of %d planned %d are achieved: %s%%', (planned, achieved, percent) => {
  expect(formatNumberWithDecimal(achievement(entry('A', planned, achieved)))).toBe(percent);
});

test('the best team stands first, equal ones as they came, those without a plan last', () => {
  const entries = [
    entry('new', 0, 650),
    entry('half', 100, 50),
    entry('idle', 100, 0),
    entry('newer', 0, 0),
    entry('best', 10, 12),
    entry('also half', 2, 1),
    entry('branch', 212, 713, { maBoPhan: '' }),
  ];
  const names = (teams: boolean) => ranked(entries, teams).map(({ tenChiNhanh }) => tenChiNhanh);
  expect(names(true)).toEqual(['best', 'half', 'also half', 'idle', 'new', 'newer']);
  expect(names(false)).toEqual(['branch']);
});

test('adds up the columns of a table, even of an empty one', () => {
  expect(totalOf([entry('A', 100, 50), entry('B', 0, 7)])).toMatchObject({
    doanhSoKeHoach: 100,
    doanhSoThucHien: 57,
    tongThuong: 1200,
  });
  expect(totalOf([])).toMatchObject({ doanhSoKeHoach: 0, doanhSoThucHien: 0, tongThuong: 0 });
});
