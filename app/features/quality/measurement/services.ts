/*
 * Talks to the back end about measurements without going through the store. A garment can be sent
 * in two ways: `submitV5` puts the photos into the JSON body as base64, while `submit` sends form
 * data with the photos as files. Both read the typed sizes through `measuredSize`.
 */
import { base64Of } from '@/platform/files';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';

import { Endpoints } from '../endpoints';
import { measuredSize } from './tolerance';
import type * as T from './types';

export const getPoints = (query: { danChuyenID: number; phongBanID: number; tenCo?: string }) =>
  request<T.PointOfMeasure[]>(Endpoints.QC_MEASURE_LIST_POM, 'get', query);

/**
 * `kichCo` changes its meaning here: in a point it is the size wanted, in the body the size
 * measured.
 */
async function bodyOf(garment: T.Measurement) {
  // Photos are read one after another, not all at once; a point without a photo gets null.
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
export const submitV5 = (garment: T.Measurement) =>
  request(Endpoints.QC_MEASURE_SUBMIT_V5, 'post', bodyOf(garment));

/** Each point is a JSON text within the JSON of the list. */
const pointText = (point: T.MeasurePoint) =>
  JSON.stringify({
    viTri_ID: point.viTri_ID,
    kichCo: measuredSize(point),
    tenHinhAnh: String(point.viTri_ID),
  });

export function submit(garment: T.Measurement) {
  // The file is named after its point, matching `tenHinhAnh` in `pointText`: the photo of point 7
  // is called '7'. Points without a photo add no field.
  const photos = garment.values.flatMap(({ viTri_ID, hinhAnh }): FormField[] =>
    hinhAnh
      ? [['images', { uri: hinhAnh.uri, name: String(viTri_ID), type: hinhAnh.type ?? 'image/jpeg' }]]
      : [],
  );
  // `poms` is encoded twice: two points give a JSON list of two strings, not of two objects.
  const form = formBody([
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
  return request(Endpoints.QC_MEASURE_LIST_SUBMIT, 'post', form);
}

export const getStatistics = (query: T.StatisticsQuery) =>
  request<T.MeasuredItemCount[]>(Endpoints.QC_MEASURE_THONG_KE, 'get', query);

export const exportUrl = (query: { maHang: string; donViID: number; ngay: string; loaiKiem: number }) =>
  fillUrl(
    `${Endpoints.QC_MEASURE_EXCEL}?maHang={maHang}&donViID={donViID}&ngay={ngay}&loaiKiem={loaiKiem}`,
    query,
  );
