import type { Numeric } from '@/utils/numbers';

import type { RollToIssue } from '../documents/types';
import type { TheKhoCuonItem, VatTu } from '../types';

export interface LenhCapId {
  id_LenhCapNguyenLieu: number;
}

export const LenhCap_TrangThai = [
  { id: 4, name: 'Chờ xuất kho' },
  { id: 5, name: 'Đã xuất kho' },
];

/** What the list tells of an order that asks the store for fabric. */
export interface LenhCapItem extends LenhCapId {
  so_LenhCap: string;
  maHang: string;
  soLuong_Xuat: Numeric;
  soLuong_YeuCau: Numeric;
  ngay_Cap: string;
}

export interface LenhCapDetail extends LenhCapItem {
  tenKhachHang: string;
  tenDangNhap_YeuCau: string;
  /** Where rolls for it are looked for. */
  id_KhoXuat: number;
}

/** A material that an order asks for. */
export interface LenhCapLine extends VatTu {
  id_NPL: number;
  tenCo_VatTu?: string | null;
  soLuong_YeuCauCap: Numeric;
  soLuong_XuatTheoCuon: Numeric;
}

export interface LenhCapFilter {
  status: number;
  search: string;
  id_Kho: number;
}

export type SuggestionParams = LenhCapId & LenhCapLine & { id_Kho: number };

export interface AddedRolls extends LenhCapId {
  listTheKhoCuon: (RollToIssue & Partial<LenhCapId>)[];
}

export type IssuedRoll = TheKhoCuonItem & LenhCapId;
