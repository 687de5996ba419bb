import { sumOf } from '@/utils/numbers';

import type { ProductStockItem } from './types';

/** Whether the item code or the PO contains the search text; case matters. */
export const matches = ({ maHang, po_no }: ProductStockItem, search: string) =>
  [maHang, po_no].some(text => text.includes(search));

export const totalOf = (rows: readonly ProductStockItem[], field: 'soLuongThung' | 'soLuong_SanPham') =>
  sumOf(rows, row => row[field]);
