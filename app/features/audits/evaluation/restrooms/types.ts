import { maybe } from '@/services/response/responseAs';
import type { Photo } from '@/utils/photos';

export const PREFIX = 'app/features/evaluation/restrooms/';

const unit = { donViID: 0, tenDonVi: '' };
export type WCUnit = typeof unit;
export const units = [unit];

const department = { phongBanID: 0, tenPhongBan: '' };
export type WCDepartment = typeof department;
export const departments = [department];

const person = { maNS_ID: 0, maNS: '', hoTen: '', tenChucVu: '' };
export type WCPerson = typeof person;
export const staff = [person];

const location = { id_ViTri: 0, viTri_ThongTin: '' };
export type WCViTriItem = typeof location;
export const locations = [location];

const device = {
  id_ThietBi: 0,
  ten_ThietBi: '',
  /** 1 while it is in use. */
  tinhTrang: 0,
};
export type WCThietBiItem = typeof device;
export const devices = [device];

const check = {
  id_KiemTra: 0,
  id_ViTri: 0,
  viTri_ThongTin: '',
  ten_KiemTra: '',
  thoiGian_KiemTra: '',
  /** Its number within the day. */
  lan_KiemTra: 0,
  tenKT: '',
  /** 1 once it was done. */
  da_KT: 0,
  /** 1 once it is approved. */
  duyet: 0,
};
export type WCKiemTraItem = typeof check;
export const checks = [check];

/** Location and day that a scanned code stands for. */
export const scanned = { viTri_ID: maybe(0), ngay: '' };

/** A device of a check; each carries what is known of the check itself. */
const row = {
  id_KiemTra: 0,
  id_KiemTra_ChiTiet: 0,
  ten_ThietBi: '',
  da_KiemTra: 0,
  /** 1 once approved. Some back ends return it only in the lists. */
  duyet: maybe(0),
  ten_KiemTra: '',
  tenDonVi: '',
  viTri_ThongTin: '',
  lan_KiemTra: 0,
  thoiGian_KiemTra: '',
  maNS_Tao: '',
  /** 1 passed, 2 failed, 0 to be checked. */
  ketQua: 0,
  ghiChu: '',
  link_HinhAnh: '',
};
export type WCCheckRow = typeof row;
export const checkRows = [row];

/** A device as it is checked. */
export interface FilledRow extends WCCheckRow {
  /** The back end has its result: only another check changes that. */
  isRecorded: boolean;
  /** Unsaved photos, one at most. */
  photos: Photo[];
  /** Chosen to be checked again. */
  isToRecheck: boolean;
}

/** A failed device with its fix, if there is one yet. */
const fix = {
  id_KhacPhuc: maybe(0),
  id_KiemTra_ChiTiet: 0,
  ten_ThietBi: '',
  viTri_ThongTin: '',
  ghiChu: '',
  tenNS_KhacPhuc: '',
  thoiGian_KetThuc: '',
  /** What was done. */
  bienPhap: '',
  link_KhacPhuc: '',
  /** 1 once it is approved. */
  duyet: maybe(0),
};
export type WCFixRecord = typeof fix;
export const fixes = [fix];

export interface NewLocation {
  iDDonVi: number;
  viTri_ThongTin: string;
  items: { ten_ThietBi: string }[];
}

export interface NewCheck {
  id_ViTri: number;
  tenKiemTra: string;
  thoiGianKiemTra: string;
  maNS_KT: number;
  lanKiemTra: number;
  title: string;
  message: string;
  items: { ID_ThietBi: number; KetQua: 0; GhiChu: null }[];
}

export interface WCResult {
  id_KiemTra_ChiTiet: number;
  ketQua: number;
  ghiChu?: string;
}

export interface WCPhoto {
  id_KiemTra_ChiTiet: number;
  hinhAnh: Photo;
}

export interface WCNotice {
  title: string;
  message: string;
  maNS: string;
  id_KiemTra: number;
  da_KiemTra: 1;
}

export interface NewFix {
  thoiGian_KetThuc: string;
  maNS_KhacPhuc: number;
  title: string;
  message: string;
}
