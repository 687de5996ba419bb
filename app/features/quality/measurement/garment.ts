import { base64Of } from '@/platform/files';

import { measuredSize } from './tolerance';
import type { Measurement } from './types';

/** Request body for a measured garment, with its photos in base64. */
export async function jsonOf(garment: Measurement) {
  const positions = [];
  for (const point of garment.values)
    positions.push({
      viTri_ID: point.viTri_ID,
      kichCo: measuredSize(point),
      hinhAnh: point.hinhAnh ? await base64Of(point.hinhAnh.uri) : null,
    });
  return {
    danChuyenID: garment.maHang,
    phongBanID: garment.phongBanID,
    tenMau: garment.color,
    tenCo: garment.size,
    ghiChu: '',
    parentID: 0,
    soLuong: 1,
    loaiKiem: garment.qcType,
    cumKCS: garment.cumKCS ?? null,
    positions,
  };
}
