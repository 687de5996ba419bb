import { base64Of } from '@/platform/files';
import type { FormField } from '@/services/formBody';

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

/** Form data for a measured garment, with its photos as files. */
export const formOf = ({ values, ...garment }: Measurement): FormField[] => [
  ['danChuyenID', garment.maHang],
  ['phongBanID', garment.phongBanID],
  ['tenMau', garment.color],
  ['tenCo', garment.size],
  ['ghiChu', ''],
  ['parentID', 0],
  ['soLuong', 1],
  ['loaiKiem', garment.qcType],
  ['cumKCS', garment.cumKCS || undefined],
  [
    'poms',
    // The back end expects each point as a JSON string of its own.
    JSON.stringify(
      values.map(point =>
        JSON.stringify({
          viTri_ID: point.viTri_ID,
          kichCo: measuredSize(point),
          tenHinhAnh: String(point.viTri_ID),
        }),
      ),
    ),
  ],
  ...values.map(({ viTri_ID, hinhAnh }): FormField => [
    'images',
    hinhAnh && { uri: hinhAnh.uri, name: String(viTri_ID), type: hinhAnh.type },
  ]),
];
