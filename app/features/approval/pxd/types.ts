import { maybe } from '@/services/response/responseAs';

import type { ChiNhanh } from '../types';

export interface PXDId {
  id_PhieuXuat: number | string;
}

export const pxdItem = {
  id_PhieuXuat: 0,
  soPhieuXuat: '',
  lyDoXuat: '',
  /** Name of the approval state. */
  tenPheDuyet: '',
  ngayXuat: '',
};
export type PXDSummaryItem = typeof pxdItem;

export const pxdRecord = {
  soPhieuXuat: '',
  ngayXuat: '',
  ten_LoaiPhieuXuat: maybe(''),
  lyDoXuat: maybe(''),
  xuatTaiKho: maybe(''),
  diaDiem: maybe(''),
  nguoiNhanHang: maybe(''),
  diaChi_BoPhan: maybe(''),
  trangThai: 0,
  tenTrangThai: maybe(''),
  tenDayDu_Lap: maybe(''),
  tenPheDuyet: maybe(''),
  /** The digits of the last confirmed level; "0" before the first. */
  stt_PheDuyet: '',
};
export type PXDRecord = typeof pxdRecord;

export const pxdLine = {
  noiDung: '',
  donViTinh: '',
  soLuong_YeuCau: maybe(0),
  soLuong_ThucXuat: maybe(0),
  maSo: maybe(''),
  donGia: maybe(0),
  thanhTien: maybe(0),
};
export type PXDLineItem = typeof pxdLine;

/** A bill with the id it was opened by. */
export type OpenPXD = PXDRecord & PXDId;

/** Date and name are missing until the level has confirmed. */
export const pxdSignature = { tenChucVu: '', ngay_PheDuyet: maybe(''), tenDayDu: maybe('') };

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
