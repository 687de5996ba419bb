/*
 * Offers the report requests as plain functions that return what `request` gives, with no slice or
 * store involved. Most are made by `report`, which fixes the address and leaves the query to the
 * caller; the two spreadsheet functions only build an address.
 */
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { Endpoints } from '../endpoints';
import type * as T from './types';

export const getUnits = () => request<{ results: T.DonViSX[] }>(Endpoints.DONVI_PHONGBAN_SX);

/**
 * `Reply` is merely declared, not checked at run time. `More` adds the fields a report needs
 * beyond the usual query, such as the `donViID` of a single unit.
 */
const report =
  <Reply, More extends object = {}>(url: string) =>
  (query: T.ReportQuery & More) =>
    request<Reply>(url, 'get', query);

export const getAll = report<T.QCUnitSummary[]>(Endpoints.QC_LINE_REPORT_ALL);
export const getErrorsOfAll = report<T.ErrorShare[]>(Endpoints.QC_LINE_REPORT_PIE_ALL);
export const getOfUnit = report<T.QCTeamSummary[], { donViID: number }>(Endpoints.QC_LINE_REPORT_DON_VI);
export const getErrorsOfUnit = report<T.ErrorShare[], { donViID: number }>(Endpoints.QC_LINE_REPORT_PIE_DV);
export const getSummary = report<T.QCUnitSummary[], { khachHang?: number | null }>(
  Endpoints.QC_LINE_REPORT_ALL_V5,
);

export const getCustomers = (query: { tuNgay: string; denNgay: string }) =>
  request<T.Customer[]>(Endpoints.QC_DS_KHACH_HANG, 'get', query);

/** The back end takes "null" for both kinds of inspection. */
export const exportUrl = ({ type, ...query }: T.LineExport) =>
  fillUrl(
    `${Endpoints.QC_EXCEL_BY_DV}?donViID={donViID}&tuNgay={tuNgay}&denNgay={denNgay}&type={type}&showType={showType}`,
    { ...query, type: String(type ?? null) },
  );

/**
 * A missing `type` becomes the text "null", a missing team or `cumKCS` empty text; `??` keeps a 0
 * in each.
 */
export const hoursUrl = ({ donViID, tuNgay, denNgay, type, ...query }: T.PlaceQuery) =>
  fillUrl(
    `${Endpoints.QC_EXCEL_HOUR}?donViID={donViID}&phongBanID={phongBanID}&tuNgay={tuNgay}&denNgay={denNgay}&type={type}&cumKCS={cumKCS}`,
    {
      ...{ donViID, tuNgay, denNgay, type: String(type ?? null) },
      ...{ phongBanID: query.phongBanID ?? '', cumKCS: query.cumKCS ?? '' },
    },
  );
