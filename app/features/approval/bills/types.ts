/** Supplies or finished goods leaving a warehouse. */
export type BillType = 'PXVT' | 'PXTP';

export interface BillSummaryItem {
  id: number;
  soPhieu: string;
  trangThai: number;
  loai: string;
  /** The day it was made, ready to be read. */
  ngayLap: string;
  ngayXuat: string;
  chiNhanh: string;
  noiDen: string | null;
  tenKhachHang: string | null;
  noiDung: string;
}

export interface BillHeaderRecord {
  soPhieu: string;
  loaiPhieuXuat: string;
  noiXuat: string;
  noiNhap: string | null;
  /** Like the dates below ready to be read. */
  ngayXuat: string;
  khachHang: string | null;
  soLuong: number;
  soToKhai: string | null;
  thuKho: string;
  trangThai: number;
  nguoiPheDuyet1: string | null;
  ngayPheDuyet1: string | null;
  nguoiPheDuyet2: string | null;
  ngayPheDuyet2: string | null;
  nguoiHuy: string | null;
  ngayHuy: string | null;
}

export interface BillLineItem {
  maHang: string;
  maSo: string;
  donViTinhID: string;
  soLuong: number;
}

export interface BillFilter {
  status: number;
  type: BillType;
  search: string;
}

export interface BillDecision {
  phieuXuatID: number | string;
  type: 'manager-ok' | 'director-ok' | 'cancel';
  soPhieu: string;
}
