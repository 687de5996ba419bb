import type { RollToIssue } from '../documents/types';
import { issuedRoll } from '../types';

export interface PhieuXuatChuyenId {
  id_PhieuXuatKho: number;
}

/** A note by which rolls leave as one material and come back as another. */
export const transferNote = {
  id_PhieuXuatKho: 0,
  so_PhieuXuatKho: '',
  /** Codes of several items are separated by ", ". */
  maHang: '',
  tenKhachHang: '',
  ten_LoaiXuatKho: '',
  ngay_XuatKho: '',
  tenDayDu_Lap: '',
};
export type PhieuXuatChuyenItem = typeof transferNote;

/** Transfer note as returned when it is opened. */
export const transferNoteDetail = { ...transferNote, ten_KhoXuat: '' };

/** Material that is issued, and the one received in its place. */
export const transferLine = {
  id_PhieuXuatKho: 0,
  id_NPL: 0,
  id_NPL_Nhap: 0,
  maHang: '',
  maHang_Nhap: '',
  tenChungLoaiVatTu: '',
  tenMau_VatTu: '',
  tenCo_VatTu: '',
  soLuong_Xuat: 0,
  soLuong_DaXuat: 0,
};
export type PhieuXuatChiTietItem = typeof transferLine;

export interface PhieuXuatChuyenFilter {
  search: string;
  id_Kho: number;
}

export const transferredRoll = { ...issuedRoll, id_PhieuXuatKho: 0 };
export type TransferredRoll = typeof transferredRoll;

export interface AddedRolls extends PhieuXuatChuyenId {
  listTheKhoCuon: (RollToIssue & { id_NPL_Nhap: number })[];
}
