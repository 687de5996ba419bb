import { linesOf, titleOf } from './diagram';
import type { TrucQuanItem } from './types';

const cell = (phanTram: number, more: Partial<TrucQuanItem> = {}) =>
  ({ soLuong_SanPham: 600, phanTram, ...more }) as TrucQuanItem;

test('lists the items of a location, each on its own line', () => {
  expect(linesOf(cell(10, { maHang: 'AK-1,QJ-2', po_No: 'PO-7', soLuong_SanPham: 1200 }))).toEqual([
    'AK-1',
    'QJ-2',
    'PO-7',
    'SL: 1,200',
  ]);
  expect(linesOf(cell(0, { maHang: '', po_No: '', soLuong_SanPham: 0 }))).toEqual([
    'MH: Trống',
    'PO_No: Trống',
    'SL: 0',
  ]);
});

test('shows an aisle’s pieces and its average utilization, at most 100%', () => {
  const title = (...fills: number[]) =>
    titleOf({ key: 'A', title: 'Dãy A', data: fills.map(fill => cell(fill)) });
  expect(title(50, 71)).toBe('Dãy A: 1,200 (61%)');
  expect(title(130, 130, 130)).toBe('Dãy A: 1,800 (100%)');
});
