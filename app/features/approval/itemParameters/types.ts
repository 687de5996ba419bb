export const marks = {
  thayDoi_VatTu: false,
  thayDoi_GiaFOB: false,
  thayDoi_GiaCM: false,
  huy_PheDuyet2: false,
};
export type ItemMarks = typeof marks;

/** An item code and what has changed about it since it was approved. */
export const itemParameters = {
  ...marks,
  maHang: '',
  maHang_Goc: '',
  byDate: '',
  ngayXuatHang: '',
  tenChiNhanh: '',
  tenKhachHang: '',
  tenKieuDangSanPham: '',
  tongSoLuong: 0,
  /** Who made the record. */
  tenDayDu: '',
};
export type ThongSoMaHangItem = typeof itemParameters;

/** Items shipped from one day to another, both "YYYY-MM-DD". */
export interface ThongSoMaHangFilter {
  tuNgay: string;
  denNgay: string;
  search: string;
}
