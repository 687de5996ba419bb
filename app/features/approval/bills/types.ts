import { maybe } from '@/services/response/responseAs';

/** Supplies or finished goods leaving a warehouse. */
export type BillType = 'PXVT' | 'PXTP';

export type BillId = Record<'idPhieuXuat', number | string>;

export const billItem = {
  id: 0,
  soPhieu: '',
  trangThai: 0,
  loai: '',
  /** Date of creation, formatted for display. */
  ngayLap: '',
  ngayXuat: '',
  chiNhanh: '',
  noiDen: maybe(''),
  tenKhachHang: maybe(''),
  noiDung: '',
};
export type BillSummaryItem = typeof billItem;

const billHeader = {
  soPhieu: '',
  loaiPhieuXuat: '',
  noiXuat: '',
  noiNhap: maybe(''),
  /** Formatted for display, as are the dates below. */
  ngayXuat: '',
  khachHang: maybe(''),
  soLuong: 0,
  soToKhai: maybe(''),
  thuKho: '',
  trangThai: 0,
  nguoiPheDuyet1: maybe(''),
  ngayPheDuyet1: maybe(''),
  nguoiPheDuyet2: maybe(''),
  ngayPheDuyet2: maybe(''),
  nguoiHuy: maybe(''),
  ngayHuy: maybe(''),
};
export type BillHeaderRecord = typeof billHeader;

const billLine = { maHang: '', maSo: '', donViTinhID: '', soLuong: 0 };
export type BillLineItem = typeof billLine;

export const billDetail = { result: [billLine], pheDuyet: maybe(billHeader) };
export type BillDetail = typeof billDetail;

export interface BillFilter {
  status: number;
  type: BillType;
  search: string;
}

export type BillDecision = 'manager-ok' | 'director-ok' | 'cancel';
