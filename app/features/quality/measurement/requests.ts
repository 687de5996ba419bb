/*
 * Defines the requests for measuring garments and reporting on them. Reads pass a sample shape
 * from `types.ts` to `responseAs` together with the request; a shape in brackets stands for a list
 * of such rows. Screens and hooks hand the reads to `useFetch`, while `submitMeasurement` is
 * called when a garment is sent.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import type { QCLineConfig } from '../qcLine/types';
import { PREFIX } from '../types';
import { jsonOf } from './garment';
import { QCMeasureSlice, QCMSSlice } from './slice';
import * as T from './types';

const { reads } = requestsOf(PREFIX);
/**
 * Requests made through `entry` belong to the slice that the entry screen also gives to its
 * `FeatureScreen`; those from plain `reads` name no slice.
 */
const entry = requestsOf(PREFIX, QCMeasureSlice);

/**
 * `useMeasurement` passes `config.maHang` as `danChuyenID`: in a line's config that field holds
 * the numeric id of an item, while in the reports `maHang` is its code as text.
 */
export const getListViTriDo = entry.reads(
  'QC_MEASURE_POINTS',
  (phongBanID: number, danChuyenID: number, tenCo: string | undefined) =>
    responseAs(
      [T.pointOfMeasure],
      request(Endpoints.QC_MEASURE_LIST_POM, 'get', { danChuyenID, phongBanID, tenCo }),
    ),
);

/** Sends the points of a garment that were measured. */
export const submitMeasurement = entry.creates(
  'QC_MEASURE_SUBMIT',
  (
    phongBanID: number,
    maHang: number,
    size: string | undefined,
    color: string | undefined,
    qcType: number,
    cumKCS: QCLineConfig['cumKCS'],
    values: T.MeasurePoint[],
  ) =>
    request<unknown>(
      Endpoints.QC_MEASURE_SUBMIT_V5,
      'post',
      jsonOf({ phongBanID, maHang, size, color, qcType, cumKCS, values }),
    ),
);

export const loadThongKe = requestsOf(PREFIX, QCMSSlice).reads(
  'QC_MEASURE_STATISTICS',
  (query: T.StatisticsQuery) =>
    responseAs([T.measuredItemCount], request(Endpoints.QC_MEASURE_THONG_KE, 'get', query)),
);

export const loadQCMEData = reads('QC_MEASURE_CHECKS', (query: T.ChecksQuery) =>
  responseAs([T.measuredGarment], request(Endpoints.QC_MEASURE_ERROR, 'get', query)),
);

export const loadQCMEDetail = reads('QC_MEASURE_CHECK', (idKiem: number) =>
  responseAs([T.checkedPoint], request(fillUrl(Endpoints.QC_MEASURE_DETAIL, { idKiem }))),
);

/** The items of a unit that were measured on a day. */
export const getQCMRMaHang = reads('QC_MEASURE_REPORT_ITEMS', (donViID: number, ngay: string) =>
  responseAs([T.measuredItem], request(Endpoints.QC_MEASURE_ITEMS, 'get', { donViID, ngay })),
);

/** Counts for all units that sew the item. */
export const getQCMRMauCo = reads('QC_MEASURE_REPORT_COLOURS', (query: T.ColourSizeQuery) =>
  responseAs(T.colourSizeCounts, request(Endpoints.QC_MEASURE_MAU_CO, 'get', query)),
);

/**
 * Builds an address and sends nothing; the saga passes it to `shareReport`. `fillUrl` encodes the
 * values, so a code such as 'AK 22&07#1' stays one parameter.
 */
export const exportUrl = (query: { maHang: string; donViID: number; ngay: string; loaiKiem: number }) =>
  fillUrl(
    `${Endpoints.QC_MEASURE_EXCEL}?maHang={maHang}&donViID={donViID}&ngay={ngay}&loaiKiem={loaiKiem}`,
    query,
  );
