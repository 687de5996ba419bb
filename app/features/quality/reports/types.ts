import { maybe } from '@/services/response/responseAs';

/** What a report is about; days as "DD/MM/YYYY". */
export interface ReportQuery {
  tuNgay: string;
  denNgay: string;
  /** In-line or end-line; missing for both. */
  type?: number | null;
  /** A station of the lines; missing for all. */
  cumKCS?: number | null;
}

/** Query for a unit, or one of its sewing teams. */
export interface PlaceQuery extends ReportQuery {
  donViID: number;
  phongBanID?: number;
}

/** What the user has chosen of it. */
export interface ReportChoice {
  fromDate: string;
  toDate: string;
  type: number | null;
  cumKCS: number | null;
}

const summary = { keHoach: maybe(0), tongKiem: 0, kiemDat: 0, kiemLoi: 0, daSua: 0, huyBo: 0 };
export type QCSummary = typeof summary;

export const unitSummary = { donViID: maybe(0), tenDonVi: '', ...summary };
export type QCUnitSummary = typeof unitSummary;

/** Summary of a sewing line. */
export const teamSummary = { phongBanID: 0, tenBoPhan: '', ...summary };
export type QCTeamSummary = typeof teamSummary;

/** How often an error was found. */
export const errorShare = { tenLoi: '', soLoi: 0 };
export type ErrorShare = typeof errorShare;

/** How often an error was found on the garments of a sewing team. */
export const teamError = {
  maLoi: 0,
  codeItem: '',
  tenLoi: '',
  soLoi: 0,
  tenNguyenNhan: '',
  /** Colour of its cause in the chart. */
  mauLoi: '',
};
export type TeamError = typeof teamError;

/** How often an error was found on a part of the garments. */
export const errorDetail = { tenChiTiet: '', soLoi: maybe(0) };
export type ErrorDetail = typeof errorDetail;

export const hourReport = {
  mocGio: [{ tenMocGio: '', kiemDat: 0, kiemLoi: 0 }],
  /** The errors found, with the hours of finding and repairing them. */
  loi: [
    {
      tenMocLoi: '',
      mocLoiID: 0,
      mocSuaID: maybe(0),
      thoiGianTao: '',
      thoiGianSua: maybe(''),
      /** 2 is repaired. */
      trangThai: 0,
    },
  ],
};
export type HourReport = typeof hourReport;

/** A unit's spreadsheet; `showType` 1 is a weekly report. */
export interface LineExport {
  donViID: number;
  tuNgay: string;
  denNgay: string;
  type?: number | null;
  showType: number;
}
