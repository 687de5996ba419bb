import { maybe } from '@/services/response/responseAs';
import type { DateLike } from '@/utils/dates';

/** A unit that asks for overtime. */
export const unit = { donViID: 0, tenDonVi: '' };
export type DonViItem = typeof unit;

export const department = { phongBanID: 0, tenPhongBan: '' };
export type PhongBanItem = typeof department;

/** The overtime of a unit on a day, over all its departments. */
export const otRequest = {
  ...unit,
  idThemGio: 0,
  ngayApDung: '',
  /** Overtime days, out of the 26 working days of a month. */
  soNgayThemGio: 0,
  trangThai: 0,
  thoiGianBatDau: maybe(''),
  thoiGianKetThuc: maybe(''),
  soNguoi: 0,
  lyDo: '',
};
export type OTRequest = typeof otRequest;

/** A request with all that its form shows. */
export const otDetail = {
  donViID: 0,
  ngayApDung: '',
  trangThai: maybe(0),
  thanhPhanTruc: '',
  departments: [{ ...department, thoiGianBatDau: '', thoiGianKetThuc: '', soNguoi: 0, lyDo: '' }],
};
export type OTDetail = typeof otDetail & Pick<OTRequest, 'idThemGio'>;

/** What a department does that day; both times lie on the apply date. */
export interface OTDepartment extends PhongBanItem {
  thoiGianBatDau: DateLike;
  thoiGianKetThuc: DateLike;
  soNguoi: number;
  lyDo: string;
}

/** A department as it is sent, with its times as texts. */
export interface OTDepartmentChange {
  phongBanID: number;
  soNguoi: number;
  lyDo: string;
  thoiGianBatDau: string;
  thoiGianKetThuc: string;
}

export interface OTSaveBody {
  donViID: number;
  ngayApDung: string;
  lyDo: string;
  thanhPhanTruc: string;
  departments: OTDepartmentChange[];
}

/** Dates as "DD/MM/YYYY"; `donViID` is null for all units. */
export interface OTListFilter {
  donViID: number | null;
  fromDate: string;
  toDate: string;
}
