import type { Numeric } from '@/utils/numbers';

import type { KhoItem, TheKhoCuonItem, VatTu } from '../types';

export interface PhieuNhapId {
  id_PhieuNhapKho: number;
  /** The warehouse whose notes were looked through. */
  id_Kho: number;
}

/** A note against which rolls come into the warehouse. */
export interface PhieuNhapItem {
  id_PhieuNhapKho: number;
  so_PhieuNhapKho: string;
  ten_LoaiNhapKho: string;
  ngay_NhapKho: string;
  tenKhachHang: string;
  maHang: string;
  ten_KhoNhap?: string;
  tenTrangThai: string;
}

/** A material the note expects. */
export interface PhieuNhapChiTietItem extends VatTu {
  id_NPL: number;
  soLuong_NhapKho: Numeric;
  soLuong_DaNhap: Numeric;
}

export interface PhieuNhapFilter {
  id_Kho: number;
  trangThai: number;
  search: string;
}

/** 0 for the rolls of all materials. */
export type PhieuNhapQuery = PhieuNhapId & { id_NPL: number };

export interface PhieuNhapReply {
  result: PhieuNhapItem;
  listPhieuNhap_ChiTiet: PhieuNhapChiTietItem[];
  listPhieuNhap_TheKhoCuon: TheKhoCuonItem[];
}

export interface PhieuNhapListReply {
  result: PhieuNhapItem[];
  listKho: KhoItem[];
}

export const statusTabs = [
  { id: 0, name: 'Chờ nhập kho' },
  { id: 5, name: 'Đã nhập kho' },
];
