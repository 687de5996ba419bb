import { maybe } from '@/services/response/responseAs';

const branchFigures = {
  maCN: '',
  thucHien: 0,
  keHoach: 0,
  /** Figures of the same month last year, the previous month and the next month. */
  cungKy: 0,
  lienKe: 0,
  tiepTheo: 0,
};
/** A branch's month, in the unit that its report names. */
export type BranchReportRow = typeof branchFigures;

export interface ReportBranch {
  maCN: string;
  tenTat: string;
}

export const productionMonth = {
  unit: '',
  data: maybe([branchFigures]),
  listDonVi: [{ maCN: '', tenTat: '', donViID: 0 }],
};
export type ProductionMonth = typeof productionMonth;

export const revenueMonth = {
  unit: '',
  data: maybe([{ ...branchFigures, tenCN: '', isCNMay: false }]),
};
export type RevenueMonth = typeof revenueMonth;

const branchDay = {
  tenCN: '',
  keHoachHomTruoc: 0,
  doanhSoHomTruoc: 0,
  keHoachNgay: 0,
  doanhSoNgay: 0,
};
export type DailySalesRow = typeof branchDay;
export const productionDay = { unit: '', homTruoc: '', data: maybe([branchDay]) };

/** When the sales of a day are counted. */
export const hourMark = { soTT: 0, tenMocGio: '', thoiGianKetThuc: '' };
export type HourMark = typeof hourMark;

export const branchHour = {
  chiNhanh: '',
  ngayTruoc: { ngayTruoc_KH_Ngay: 0, ngayTruoc_DoanhSoTH: 0, ngayTruoc_TyLe: 0 },
  ngaySearch: { ngaySearch_KH_Ngay: 0, ngaySearch_DoanhSoTH: 0, ngaySearch_TyLe: 0 },
  /** Against the day before, as an amount and in percent. */
  chenhLech: 0,
  tyLe: 0,
  /** Sewing teams that made more or less than the day before, and that reached their plan or not. */
  tang: 0,
  giam: 0,
  hoanThanh: 0,
  khong_HoanThanh: 0,
};
export type HourlySalesRecord = typeof branchHour;
