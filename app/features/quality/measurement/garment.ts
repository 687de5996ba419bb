import { base64Of } from '@/platform/files';
import { formBody, type FormField } from '@/services/formBody';

import { measuredSize } from './tolerance';
import type { Measurement, MeasurePoint } from './types';

/** What is sent of a garment, its photos as texts. */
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
    cumKCS: garment.cumKCS,
    positions,
  };
}

/** Each point is a JSON text within the JSON of the list. */
const pointText = (point: MeasurePoint) =>
  JSON.stringify({
    viTri_ID: point.viTri_ID,
    kichCo: measuredSize(point),
    tenHinhAnh: String(point.viTri_ID),
  });

/** The same with the photos as files. */
export function formOf(garment: Measurement) {
  const photos = garment.values.flatMap(({ viTri_ID, hinhAnh }): FormField[] =>
    hinhAnh
      ? [['images', { uri: hinhAnh.uri, name: String(viTri_ID), type: hinhAnh.type ?? 'image/jpeg' }]]
      : [],
  );
  return formBody([
    ['danChuyenID', garment.maHang],
    ['phongBanID', garment.phongBanID],
    ['tenMau', garment.color],
    ['tenCo', garment.size],
    ['ghiChu', ''],
    ['parentID', 0],
    ['soLuong', 1],
    ['loaiKiem', garment.qcType],
    ['cumKCS', garment.cumKCS || undefined],
    ['poms', JSON.stringify(garment.values.map(pointText))],
    ...photos,
  ]);
}
