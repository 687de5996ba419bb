import { maybe } from '@/services/response/responseAs';

export interface PhieuRaCongId {
  id_PhieuXuat_RaCong: number | string;
}

/** Gate pass in the list: it lets goods leave a branch. */
export const passItem = {
  id_PhieuXuat_RaCong: 0,
  so_PhieuXuatChiTiet: '',
  tenChiNhanh: '',
  ngayLap: '',
  soLuong_Xuat: 0,
  /** The state's name. */
  trangThai: '',
  tenNguoiLap: '',
};
export type PhieuRaCongItem = typeof passItem;

export const passRecord = {
  ...passItem,
  nhom: '',
  /** ID of the state, as a number or a string. */
  id_TrangThai: 0 as number | string,
  nguoiDuyet1: maybe(''),
  nguoiDuyet2: maybe(''),
  nguoiDuyet3: maybe(''),
  nguoiDuyet4: maybe(''),
};
export type PhieuRaCongRecord = typeof passRecord;

export const passLine = { maHang: '', khachHang: '', soLuong: 0, ngay: '' };
export type PhieuRaCongLineItem = typeof passLine;

export interface PhieuRaCongFilter {
  maCN: string;
  trangThai: number;
  search: string;
}

export const PhieuRaCong_TrangThai = [
  { id: -1, name: 'Tất cả' },
  { id: 0, name: 'Đang lập' },
  { id: 1, name: 'Trình duyệt' },
  { id: 2, name: 'KTT CN duyệt' },
  { id: 3, name: 'GĐ CN duyệt' },
  { id: 4, name: 'LĐ Công ty duyệt' },
  { id: 5, name: 'Người lập hủy duyệt' },
  { id: 6, name: 'KTT CN hủy duyệt' },
  { id: 7, name: 'GĐ CN hủy duyệt' },
  { id: 8, name: 'LĐ Công ty hủy duyệt' },
];
