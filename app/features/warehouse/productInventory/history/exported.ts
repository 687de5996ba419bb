import type { QuantityRule } from '@/components/quantities/quantities';

import { planLimit } from '../lines/planLimit';
import type { XuatKhoCartonItem, XuatKhoMauCoItem, XuatKhoTPItem } from './types';

/** Hanging goods leave without cartons. */
export const isHanging = ({ soLuong_Carton }: XuatKhoTPItem) => soLuong_Carton === undefined;

/** Hanging goods count by piece, the others by carton. */
export const countOf = ({ soLuong_Carton, soLuong_SanPham }: XuatKhoTPItem) =>
  soLuong_Carton ?? soLuong_SanPham;

/** What has left is only shown, with a note where it was more than planned. */
export const exportedRule: QuantityRule<XuatKhoMauCoItem | XuatKhoCartonItem> = {
  field: 'soLuong_Xuat',
  limitsOf: ({ soLuong_KeHoach }) => planLimit(soLuong_KeHoach, 0),
};
