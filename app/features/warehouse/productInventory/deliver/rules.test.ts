import { passedLimits } from '@/components/quantities/quantities';

import { balanceOf, piecesRule } from './rules';
import { type GiaoNhanItem, type GiaoNhanMauCoItem, sameHandOver } from './types';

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

test('finds the tapped one of two equal hand-overs on the same day', () => {
  const ngayNhap = '2026-03-05';
  const pieces = { maHang: 'AK-2207', tenMau_SanPham: 'Đen', tenCo_SanPham: 'M', ngayNhap };
  const of = (soLuong_SanPham: number, id?: number): GiaoNhanItem => ({
    ...pieces,
    soLuong_SanPham,
    ...(id && { id }),
  });
  const found = (pressed: GiaoNhanItem, listed: GiaoNhanItem[]) =>
    sameHandOver(pressed, listed)?.soLuong_SanPham;
  expect(found(of(30), [of(20), of(30)])).toBe(30);
  // Corrected by a colleague: found if it is the only candidate, or by its ID.
  expect(found(of(30), [of(25)])).toBe(25);
  expect(found(of(30, 2), [of(30, 1), of(25, 2)])).toBe(25);
  expect(found(of(30), [of(20), of(25)])).toBeUndefined();
});
