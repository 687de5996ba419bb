import type { Signature } from '@/components/documents/Signatures';
import type { DateLike } from '@/utils/dates';

/** A unit that asks for overtime. */
export interface DonViItem {
  donViID: number;
  tenDonVi: string;
}

export interface PhongBanItem {
  phongBanID: number;
  tenPhongBan: string;
}

/** The overtime of a unit on a day, over all its departments. */
export interface OTRequest extends DonViItem {
  idThemGio: number;
  ngayApDung: string;
  /** Overtime days, out of the 26 working days of a month. */
  soNgayThemGio: number;
  trangThai: number;
  thoiGianBatDau?: string | null;
  thoiGianKetThuc?: string | null;
  soNguoi: number;
  lyDo: string;
}

/** A request with all that its form shows. */
export interface OTDetail extends OTRequest {
  thanhPhanTruc: string;
  departments: OTDepartment[];
  /** Who wrote it. */
  maNguoiLap: string;
  tenNguoiLap: string;
  /** Whether the reader signs the next level. */
  duocDuyet: boolean;
  listPheDuyet: Signature[];
}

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

/** Days as "DD/MM/YYYY"; no unit stands for all. */
export interface OTListFilter {
  donViID: number | null;
  fromDate: string;
  toDate: string;
}
