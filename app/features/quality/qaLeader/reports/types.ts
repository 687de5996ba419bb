import { maybe } from '@/services/response/responseAs';

/** What a team's report is about, and what its hours are asked with. */
export interface QALeaderReportParams {
  /** The quality office of the chosen branch. */
  donViID_Office: number;
  /** The branch itself. */
  donViID: number;
  /** "YYYY-MM-DD" */
  date: string;
  phongBanID: number;
}

const teamRow = {
  tenChiNhanh: '',
  tenPhongBan: '',
  phongBanId_NSTL: 0,
  maHang: '',
  ngay: '',
  /** Checks that were made. */
  daKiemTra: 0,
  /** Checks that are due. */
  canKiemTra: 0,
};
/** How often a sewing team was checked on a day. */
export type QALeaderReportRow = typeof teamRow;
export const teamRows = { results: [teamRow] };

const hourRow = {
  idMocGio: 0,
  tenMocGio: '',
  slNhapKho: maybe(0),
  slKiem: maybe(0),
  slSanPham_Loi: maybe(0),
  soLoi_ChoPhep: 0,
  /** In percent. */
  ketQua: maybe(0),
};
/** What a team's work of an hour was worth. */
export type QALeaderHourRow = typeof hourRow;
export const hourRows = { results: [hourRow] };

const branchRow = {
  tenDonViCha: '',
  donViID: 0,
  inLine: maybe(''),
  endLine: maybe(''),
  qa: maybe(''),
};
/** A branch; the last row sums them up. */
export type QAInEndLineRow = typeof branchRow;
export const branchRows = { results: [branchRow] };

const counts = { daXuLy: 0, chuaXuLy: 0, total: 0 };
/** How many errors were mended. */
export type FixCounts = typeof counts;

const summaryRow = {
  ...counts,
  /** Set in rows for branches. */
  tenDonViCha: maybe(''),
  donViID: maybe(0),
  /** Set in rows for sewing teams. */
  tenPhongBan: maybe(''),
  phongBanId: maybe(0),
  /** Set in rows for causes. */
  nguyenNhanLoi: maybe(''),
};
export type KhacPhucTongHopItem = typeof summaryRow;
export const summaryRows = { results: [summaryRow] };

/** A range of days, "YYYY-MM-DD". */
export interface Days {
  from: string;
  to: string;
}

const itemRow = { ...counts, phongBanId: 0, tenPhongBan: '', maHang: '' };
/** What a team had to mend on an item in a month. */
export type ItemFixes = typeof itemRow;
export const itemRows = { results: [itemRow] };

/** A branch, and the days that were looked at when it was chosen. */
export interface ChosenUnit {
  donViID: number;
  tenDonViCha: string | undefined;
  days: Days;
}
