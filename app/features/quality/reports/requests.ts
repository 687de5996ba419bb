/*
 * Defines the reads behind the report screens and builds the addresses of two spreadsheets. A read
 * pairs a name with a function from filters to a request, and `responseAs` gets a sample that
 * describes the reply. Screens call a read with their filters and hand the result to `useFetch`,
 * or ask for it on demand. The addresses aren't requested here; the export sagas pass them on to
 * be shared.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { queryOf } from './choice';
import { QCDashboardSlice, QCEndLineDVSlice, QCLineAllSlice } from './slice';
import * as T from './types';

/**
 * Tied to no slice, as the screens of a team, of one error and of the hours have none.
 */
const { reads } = requestsOf(PREFIX);

/** The production units without their lines, nor whose they are. */
export const getDonViSanXuat = requestsOf(PREFIX, QCDashboardSlice).reads('QC_REPORT_UNITS', () =>
  responseAs({ results: [{ donViID: 0, tenTat: '' }] }, request(Endpoints.DONVI_PHONGBAN_SX)),
);

/**
 * Zero is a choice of its own (type 0 is inline), so test for a missing one with `??` or `==
 * null`, not by truthiness.
 */
type Kind = number | null | undefined;

/** Reads a report about every unit. */
const ofAll = <Row>(name: string, url: string, row: Row) =>
  requestsOf(PREFIX, QCDashboardSlice).reads(
    name,
    (fromDate: string, toDate: string, type: Kind, cumKCS: Kind) =>
      responseAs([row], request(url, 'get', queryOf({ fromDate, toDate, type, cumKCS }))),
  );

/**
 * The filters go by position: two strings, then two of the same `Kind`. Swapped neighbours would
 * still compile.
 */
export const getTHData = ofAll('QC_REPORT_ALL', Endpoints.QC_LINE_REPORT_ALL, T.unitSummary);
export const getReportPieAll = ofAll('QC_REPORT_ALL_ERRORS', Endpoints.QC_LINE_REPORT_PIE_ALL, T.errorShare);

/** Reads a report about the lines of a unit. */
const ofUnit = <Row>(name: string, url: string, row: Row) =>
  requestsOf(PREFIX, QCEndLineDVSlice).reads(
    name,
    (donViID: number, fromDate: string, toDate: string, type: Kind, cumKCS: Kind) =>
      responseAs([row], request(url, 'get', { donViID, ...queryOf({ fromDate, toDate, type, cumKCS }) })),
  );

/**
 * The unit's ID comes first; the filters after it keep the order used for all units.
 */
export const getTHDataDonVi = ofUnit('QC_REPORT_UNIT', Endpoints.QC_LINE_REPORT_DON_VI, T.teamSummary);
export const getReportPieDonVi = ofUnit(
  'QC_REPORT_UNIT_ERRORS',
  Endpoints.QC_LINE_REPORT_PIE_DV,
  T.errorShare,
);

const ofCustomers = requestsOf(PREFIX, QCLineAllSlice);

/**
 * Customers come as plain names, which the screen both shows and sends back as `khachHang`.
 */
export const getDSKhachHang = ofCustomers.reads('QC_REPORT_CUSTOMERS', (tuNgay: string, denNgay: string) =>
  responseAs([''], request(Endpoints.QC_DS_KHACH_HANG, 'get', { tuNgay, denNgay })),
);

/**
 * Null for `khachHang` asks for all customers; QCLineAll turns its entry for everybody into null
 * before calling.
 */
export const getTongHopAll = ofCustomers.reads(
  'QC_REPORT_SUMMARY',
  (tuNgay: string, denNgay: string, type: Kind, cumKCS: Kind, khachHang: string | null) =>
    responseAs(
      [T.unitSummary],
      request(Endpoints.QC_LINE_REPORT_ALL_V5, 'get', { tuNgay, denNgay, type, cumKCS, khachHang }),
    ),
);

/**
 * The team is required here, whereas `T.PlaceQuery` may leave it out to cover a whole unit.
 */
type TeamQuery = T.ReportQuery & { phongBanID: number };

/** The errors found on the garments of a sewing team. */
export const getReportToMay = reads('QC_REPORT_TEAM', (query: TeamQuery) =>
  responseAs([T.teamError], request(Endpoints.QC_LINE_REPORT_TO_MAY, 'get', query)),
);

/** Parts of the garments on which an error was found. */
export const getChiTietMaLoi = reads('QC_REPORT_TEAM_ERROR', (maLoi: number, query: TeamQuery) =>
  responseAs([T.errorDetail], request(fillUrl(Endpoints.QC_LINE_REPORT_MA_LOI, { maLoi }), 'get', query)),
);

/**
 * The reply is one object with lists inside, such as `mocGio` and `loi`, not a list of rows.
 */
export const getReportHour = reads('QC_REPORT_HOUR', (query: T.PlaceQuery) =>
  responseAs(T.hourReport, request(Endpoints.QC_LINE_REPORT_HOUR, 'get', query)),
);

/** The back end takes "null" for both kinds of inspection. */
export const exportUrl = ({ type, ...query }: T.LineExport) =>
  fillUrl(
    `${Endpoints.QC_EXCEL_BY_DV}?donViID={donViID}&tuNgay={tuNgay}&denNgay={denNgay}&type={type}&showType={showType}`,
    { ...query, type: String(type ?? null) },
  );

/**
 * Takes the same query as `getReportHour`, so the file covers what the screen shows. A missing
 * `type` is written as "null", but a missing team or `cumKCS` as empty text.
 */
export const hoursUrl = ({ donViID, tuNgay, denNgay, type, ...query }: T.PlaceQuery) =>
  fillUrl(
    `${Endpoints.QC_EXCEL_HOUR}?donViID={donViID}&phongBanID={phongBanID}&tuNgay={tuNgay}&denNgay={denNgay}&type={type}&cumKCS={cumKCS}`,
    {
      donViID,
      tuNgay,
      denNgay,
      type: String(type ?? null),
      phongBanID: query.phongBanID ?? '',
      cumKCS: query.cumKCS ?? '',
    },
  );
