import { formatNumberWithoutDecimal, sumOf } from '@/utils/numbers';
import type { Section } from '@/utils/sectionsBy';

import type { TrucQuanItem } from './types';

/** Texts for the goods on a location: each item code on a line of its own, then the PO and the quantity. */
export const linesOf = ({ maHang, po_No, soLuong_SanPham }: TrucQuanItem): string[] => [
  ...(maHang || 'MH: Trống').split(','),
  po_No || 'PO_No: Trống',
  `SL: ${formatNumberWithoutDecimal(soLuong_SanPham)}`,
];

/** How full a location is, for its bar. */
export const fillOf = ({ phanTram }: TrucQuanItem) => ({
  percent: phanTram,
  text: formatNumberWithoutDecimal(phanTram),
  half: 49,
  full: 90,
});

const sum = (cells: TrucQuanItem[], field: 'soLuong_SanPham' | 'phanTram') =>
  sumOf(cells, cell => cell[field]);

/** Name of an aisle, with its number of pieces and its average fill level. */
export function titleOf({ title, data }: Section<TrucQuanItem>) {
  const fill = Math.min(sum(data, 'phanTram') / data.length, 100);
  return `${title}: ${formatNumberWithoutDecimal(sum(data, 'soLuong_SanPham'))} (${formatNumberWithoutDecimal(fill)}%)`;
}
