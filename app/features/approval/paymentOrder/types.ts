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

const orderRecord = {
  ...orderItem,
  tenLoaiXNK: '',
  /** Stage of the request. If missing, the lists of the stages are searched for it. */
  trangThai: maybe(0),
  /** Whom the money goes to, who asks for it and what for. */
  donViThuHuong: maybe(''),
  nguoiDeNghi: maybe(''),
  noiDung: maybe(''),
};

/** A payment request with the id that it was opened by. */
export type OpenDeNghi = Omit<typeof orderRecord, keyof DeNghiId> &
  DeNghiId & {
    /** Stage that has to sign next; missing if the request is approved or cancelled. */
    stage?: number;
  };

/** What one customs declaration has cost. */
const orderLine = {
  so_ToKhai: '',
  tenChiNhanh: '',
  tenKhachHang: '',
  soTien: 0,
  listThongTin: [{ ten_ChiPhi: '', soTien: 0 }],
};
export type DeNghiLineItem = typeof orderLine;

export const orderReply = { deNghi: maybe(orderRecord), listChiTiet: [orderLine] };

export interface DeNghiFilter {
  search: string;
  trangThai: number;
  loaiXNK: number;
}
