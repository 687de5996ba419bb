import type { ChiNhanh } from '../types';

export interface PXDId {
  id_PhieuXuat: number | string;
}

export interface PXDDecision extends PXDId {
  /** The level that confirms, or that the bill is taken back. */
  action: string;
}

export interface PXDSummaryItem {
  id_PhieuXuat: number;
  soPhieuXuat: string;
  lyDoXuat: string;
  /** Name of the approval state. */
  tenPheDuyet: string;
  ngayXuat: string;
}

export interface PXDRecord {
  soPhieuXuat: string;
  ngayXuat: string;
  ten_LoaiPhieuXuat: string | null;
  lyDoXuat: string | null;
  xuatTaiKho: string | null;
  diaDiem: string | null;
  nguoiNhanHang: string | null;
  diaChi_BoPhan: string | null;
  trangThai: number;
  tenTrangThai: string | null;
  tenDayDu_Lap: string | null;
  tenPheDuyet: string | null;
  /** The last confirmed level, as a number or its digits; 0 before the first. */
  stt_PheDuyet: number | string;
}

export interface PXDLineItem {
  noiDung: string;
  donViTinh: string;
  soLuong_YeuCau: number | null;
  soLuong_ThucXuat: number | null;
  maSo?: string | null;
  donGia?: number | null;
  thanhTien?: number | null;
}

export interface PXDSignature {
  tenChucVu: string;
  ngay_PheDuyet: string | null;
  /** Null until the level has confirmed. */
  tenDayDu: string | null;
}

export interface PXDQuery {
  search: string;
  trangThai: number;
  id_LoaiPhieuXuat: number;
  maCN: string;
}

/** The list's filter, as the phone keeps it. */
export interface PXDFilter {
  trangThai: { id: number; name: string };
  loaiPXD: { id: number; name: string };
  chiNhanh: ChiNhanh;
}
