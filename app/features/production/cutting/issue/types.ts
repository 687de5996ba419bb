import { maybe } from '@/services/response/responseAs';

const sizeOf = { tenMau_SanPham: '', tenCo_SanPham: '' };

/** Sewing line. The response may lack its branch. */
export const toMayItem = { maBoPhan: '', tenBoPhan: '', maChiNhanh: maybe('') };
export type ToMayItem = typeof toMayItem;

/** Product that a line sews. */
export const danChuyenItem = { id_DanChuyen: 0, maHang: '' };
export type DanChuyenItem = typeof danChuyenItem;

/** Colour and size of a product that a line sews. */
export const mauCoItem = { maBoPhan: '', id_DanChuyen: 0, ...sizeOf };
export type MauCoItem = typeof mauCoItem;

/** The parts of one material that a line needs of a colour and size. */
export const capItem = {
  ...mauCoItem,
  maQuyCach_VatTuGop: 0,
  tenQuyCach_Gop: maybe(''),
  soLuong_KeHoach: maybe(0),
  soLuong_DaCap: 0,
  /** Part of `soLuong_DaCap` that was issued on the chosen day. */
  soLuong_CapNgay: 0,
  /** The item is issued without baskets. */
  isKhongPhoiKien: false,
};
export type CapItem = typeof capItem;

export const gioPhoiKienItem = {
  id_GioPhoiKien: 0,
  soGio: '',
  viTri: '',
  id_ThuTuTrai: 0,
  ...sizeOf,
  maQuyCach_VatTu: 0,
  soLuong_SanPham: 0,
  soLuong_DaCap: 0,
  isKhongPhoiKien: false,
};
export type GioPhoiKienItem = typeof gioPhoiKienItem;

export const gioChiTiet = { soGio: '', viTri: '', ...sizeOf, soLuong_SanPham: 0, soLuong_DaCap: 0 };
