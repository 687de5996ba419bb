import type { Numeric } from '@/utils/numbers';

import type { RollToIssue } from '../documents/types';
import type { KhoItem, TheKhoCuonItem, VatTu } from '../types';

export interface PhieuXuatKhoId {
  id_PhieuXuatKho: number;
}

/** The screens of a bill also know in which warehouse it was looked for. */
export interface PhieuXuatKhoParams extends PhieuXuatKhoId {
  id_Kho: number;
}

/** A bill that issues fabric from the store. */
export interface PhieuXuatKhoItem extends PhieuXuatKhoId {
  so_PhieuXuatKho: string;
  ngay_XuatKho: string;
  maHang: string;
  tenChiNhanh: string;
  /** Where the fabric goes, if to another warehouse. */
  ten_KhoNhap: string | null;
  ten_LoaiXuatKho: string;
  tenKhachHang: string;
  tenDayDu_Lap: string;
  ten_KhoXuat: string;
  ghiChu?: string | null;
}

/** A material that a bill asks for. */
export interface PhieuXuatKhoLine extends VatTu {
  id_NPL: number;
  /** What every roll issued for the line carries along. */
  id_NPL_Nhap: number;
  tenCo_VatTu?: string | null;
  soLuong_LenhXuat: Numeric;
  soLuong_DaXuat: Numeric;
}

export type PhieuXuatKhoFilter = KhoItem & { search: string };

/** Where rolls are scanned: for one material of a bill. */
export type ScanParams = PhieuXuatKhoParams & Pick<PhieuXuatKhoLine, 'id_NPL' | 'id_NPL_Nhap'>;

export type SuggestionParams = PhieuXuatKhoParams & PhieuXuatKhoLine;

export interface AddedRolls extends PhieuXuatKhoId, Partial<Omit<ScanParams, keyof PhieuXuatKhoId>> {
  listTheKhoCuon: (RollToIssue & { id_NPL_Nhap: number })[];
}

export type IssuedRoll = TheKhoCuonItem & PhieuXuatKhoId;
