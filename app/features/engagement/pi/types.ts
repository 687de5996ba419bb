/** Who an amount is from: a person, or else a department, a unit, or what the note says. */
const payer = { hoTen: '', tenPhongBan: '', tenDonVi: '', ghiChu: '' };
export type Payer = typeof payer;

export const contribution = {
  ...payer,
  id_NuoiPi: 0,
  ngay_NuoiPi: '',
  soTien_Thu: 0,
  soTien_Chi: 0,
  /** Already part of a closing. */
  chot: false,
};
export type NuoiPiItem = typeof contribution;

export const contributionDetail = {
  ...contribution,
  tenChucVu: '',
  ten_LoiThuongGap: '',
  hoTen_NguoiLap: '',
  thoiGian_Lap: '',
};

export const category = { id_LoiThuongGap: 0, ten_LoiThuongGap: '', soTien_Thu: 0, soTien_Chi: 0 };
/** A common violation, with what is usually paid for it. */
export type LoiThuongGapItem = typeof category;

/** ID of the pending closing, which contains all that isn't closed yet. */
export const PENDING = 0;

export const closing = {
  id_Chot: PENDING,
  tenChot: '',
  tong_SoTien_Thu: 0,
  tong_SoTien_Chi: 0,
  hoTen_NguoiChot: '',
  ngay_Chot: '',
};
export type ChotNuoiPiItem = typeof closing;

export const rank = { ...payer, id_BangXepHang: 0, tong_SoTien_Thu: 0, tong_SoTien_Chi: 0 };
export type BangXepHangPiItem = typeof rank;

export const debtor = {
  hoTen: '',
  tenDonVi: '',
  tenPhongban: '',
  tenLoi: '',
  soTien: 0,
  ngay: '',
  /** A JSON text: the list of violations. */
  dsLoi: '',
};
/** Somebody who hasn't paid for some violations yet. */
export type ChuaNuoiPiItem = typeof debtor;

/** Sent back unchanged, including fields that the app doesn't know. */
export interface LoiChuaNuoiItem {
  Ten_Loai?: string | null;
  SoTien?: number | null;
  /** "YYYY-MM-DD" */
  Ngay?: string | null;
}

export const unit = { donViID: 0, maDonVi: '', tenDonVi: '' };
export const department = { phongBanID: 0, tenPhongBan: '' };
export const person = { maNS: '', hoTen: '' };
export type Unit = typeof unit;
export type Department = typeof department;
export type Contributor = typeof person;

/** Digits alone; 0 where nothing was entered. */
type Amount = string | 0;

export interface NewCategory {
  ten_LoiThuongGap: string;
  soTien_Thu: Amount;
  soTien_Chi: Amount;
}

export interface NewContribution extends NewCategory, Unit, Department {
  /** In epoch milliseconds. */
  ngay_NuoiPi: number;
  listNhanSu: Contributor[];
  id_LoiThuongGap: number;
  ghiChu: string;
}

export interface ContributionQuery {
  search: string;
  /** Moments, the last one included. */
  tuNgay: string;
  denNgay: string;
}
