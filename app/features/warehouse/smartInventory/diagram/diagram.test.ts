import { fillColor } from '@/components/locations/FillBar';
import { AppColors } from '@/theme';
import dayjs from '@/utils/dates';

import { ageColor, ageOf, linesOf, titleOf } from './diagram';
import type { TrucQuanItem } from './types';

test.each([
  [365, AppColors.heart],
  [364, AppColors.warning],
  [180, AppColors.warning],
  [179, AppColors.secondary2],
])('goods of %i days', (days, color) => {
  expect(ageColor(ageOf(dayjs().subtract(days, 'day').toISOString()))).toBe(color);
});

test.each([
  [90.5, AppColors.heart],
  [90, AppColors.yellow2],
  [50, AppColors.success],
])('a location that is %d%% full', (percent, color) => expect(fillColor(percent, 50)).toBe(color));

test('labels an empty location as empty, and a row of shelves with its total', () => {
  const empty = { day: 'A', soCuon: 0, soLuong: 0 } as TrucQuanItem;
  expect(ageOf(empty.ngay_NhapKho)).toBe(0);
  expect(linesOf(empty)).toEqual(['KH: Trống', 'MH: Trống', 'CL: Trống', 'MM: Trống', 'Cnt: 0', 'Qty: 0']);
  expect(titleOf({ title: 'A', data: [empty, { ...empty, soLuong: 1200.5 }, empty] })).toBe('A: 1,200.5');
});
