import { maybe } from '@/store/told';

const sizeOf = { tenMau_SanPham: '', tenCo_SanPham: '' };

/** A sewing line. Which branch it belongs to isn't always told. */
export const toMayItem = { maBoPhan: '', tenBoPhan: '', maChiNhanh: maybe('') };
export type ToMayItem = typeof toMayItem;

/** What a line sews. */
export const danChuyenItem = { id_DanChuyen: 0, maHang: '' };
export type DanChuyenItem = typeof danChuyenItem;

/** One of its colours and sizes. */
export const mauCoItem = { maBoPhan: '', id_DanChuyen: 0, ...sizeOf };
export type MauCoItem = typeof mauCoItem;

/** The parts of one material that a line needs of a colour and size. */
export const capItem = {
  ...mauCoItem,
  maQuyCach_VatTuGop: 0,
  tenQuyCach_Gop: maybe(''),
  soLuong_KeHoach: maybe(0),
  soLuong_DaCap: 0,
  /** Of that, on the chosen day. */
  soLuong_CapNgay: 0,
  /** Issued as it comes, out of no basket. */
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
