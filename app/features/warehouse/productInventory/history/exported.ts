import type { QuantityRule } from '@/components/quantities/quantities';

import { planLimit } from '../lines/planLimit';
import type { XuatKhoCartonItem, XuatKhoMauCoItem, XuatKhoTPItem } from './types';

/** Whether these are hanging goods, which are shipped without cartons. */
export const isHanging = ({ soLuong_Carton }: XuatKhoTPItem) => soLuong_Carton === undefined;

/** Hanging goods count by piece, the others by carton. */
export const countOf = ({ soLuong_Carton, soLuong_SanPham }: XuatKhoTPItem) =>
  soLuong_Carton ?? soLuong_SanPham;

/** Exported quantities are read-only; those above the plan get a note. */
export const exportedRule: QuantityRule<XuatKhoMauCoItem | XuatKhoCartonItem> = {
  field: 'soLuong_Xuat',
  limitsOf: ({ soLuong_KeHoach }) => planLimit(soLuong_KeHoach, 0),
};
