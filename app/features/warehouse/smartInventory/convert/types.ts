import type { Numeric } from '@/utils/numbers';

import type { RollToIssue } from '../documents/types';
import type { TheKhoCuonItem } from '../types';

export interface PhieuXuatChuyenId {
  id_PhieuXuatKho: number;
}

/** A note by which rolls leave as one material and come back as another. */
export interface PhieuXuatChuyenItem extends PhieuXuatChuyenId {
  so_PhieuXuatKho: string;
  /** Several are joined by ", ". */
  maHang: string;
  tenKhachHang: string;
  ten_LoaiXuatKho: string;
  ten_KhoXuat?: string;
  ngay_XuatKho: string;
  tenDayDu_Lap: string;
}

/** One material issued, and the one received in its place. */
export interface PhieuXuatChiTietItem extends PhieuXuatChuyenId {
  id_NPL: number;
  id_NPL_Nhap: number;
  maHang: string;
  maHang_Nhap: string;
  tenChungLoaiVatTu: string;
  tenMau_VatTu: string;
  tenCo_VatTu?: string | null;
  soLuong_Xuat: Numeric;
  soLuong_DaXuat: Numeric;
}

export interface PhieuXuatChuyenFilter {
  search: string;
  id_Kho: number;
}

export type TransferredRoll = TheKhoCuonItem & PhieuXuatChuyenId;

export interface AddedRolls extends PhieuXuatChuyenId {
  listTheKhoCuon: (RollToIssue & { id_NPL_Nhap: number })[];
}
