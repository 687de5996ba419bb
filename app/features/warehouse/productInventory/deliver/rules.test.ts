import { passedLimits } from '@/components/quantities/quantities';

import { balanceOf, piecesRule } from './rules';
import type { GiaoNhanMauCoItem } from './types';

const planned = { soLuong_KeHoach: 500, soLuong_DaNhap: 480, isBatTheoLuyKe: false };
const checked = { soLuong_KeHoach: 500, soLuong_DaNhap: 290, luyKeEndLine: 300, isBatTheoLuyKe: true };

test.each([
  ['all that is planned', planned, 20, 0, []],
  ['one more', planned, 21, 1, ['Nhập quá số lượng kế hoạch: 500']],
  ['more than was checked', checked, 11, 1, ['Nhập quá số lượng KCS Endline: 300']],
  [
    'more than both',
    checked,
    211,
    201,
    ['Nhập quá số lượng KCS Endline: 300', 'Nhập quá số lượng kế hoạch: 500'],
  ],
])('handing over %s', (_, line, soLuong_Nhap, balance, notes) => {
  const pieces = { ...line, soLuong_Nhap } as GiaoNhanMauCoItem;
  expect(balanceOf(pieces)).toBe(balance);
  expect(passedLimits(pieces, piecesRule).map(({ note }) => note)).toEqual(notes);
});
