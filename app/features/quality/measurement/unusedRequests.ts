/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { QCMeasureSlice } from './slice';
import { measuredSize } from './tolerance';
import type { Measurement } from './types';

const { creates } = requestsOf(PREFIX, QCMeasureSlice);

/** Form data for a measured garment, with its photos as files. */
const formOf = ({ values, ...garment }: Measurement): FormField[] => [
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

/** Sends a measured garment as form data. */
export const submit = creates('QC_MEASURE_SUBMIT_FORM', (garment: Measurement) =>
  request<unknown>(Endpoints.QC_MEASURE_LIST_SUBMIT, 'post', formBody(formOf(garment))),
);
