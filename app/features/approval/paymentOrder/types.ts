import { maybe } from '@/services/response/responseAs';

export interface DeNghiId {
  id_DeNghiThanhToan: number | string;
  loaiXNK: number;
}

/** A request to pay what an import or export has cost. */
export const orderItem = {
  id_DeNghiThanhToan: 0,
  soDeNghi: '',
  ngayDeNghi: '',
  thanhTien: 0,
  ten_LoaiThanhToan: '',
  /** 1 import, 2 export. */
  loaiXNK: 0,
};
export type DeNghiItem = typeof orderItem;

export const orderRecord = {
  ...orderItem,
  tenLoaiXNK: '',
  /** Stage of the request. If missing, the filter of the list that it was opened from is used. */
  trangThai: maybe(0),
  /** Whom the money goes to, who asks for it and what for. */
  donViThuHuong: maybe(''),
  nguoiDeNghi: maybe(''),
  noiDung: maybe(''),
};

export type DecidedOrder = Pick<typeof orderRecord, 'trangThai' | 'thanhTien'>;

/** What one customs declaration has cost. */
export const orderLine = {
  so_ToKhai: '',
  tenChiNhanh: '',
  tenKhachHang: '',
  soTien: 0,
  listThongTin: [{ ten_ChiPhi: '', soTien: 0 }],
};
export type DeNghiLineItem = typeof orderLine;

export interface DeNghiFilter {
  search: string;
  trangThai: number;
  loaiXNK: number;
}
