import { maybe } from '@/services/response/responseAs';

/** Location in the warehouse, with the goods on it. */
export const location = {
  id_ViTriKho: 0,
  ma_ViTriKho: '',
  /** Row of shelves that the location is in. */
  day: '',
  tenKhachHang: '',
  maHang: '',
  tenChungLoaiVatTu: '',
  tenMau_VatTu: '',
  tenCo_VatTu: '',
  /** Time at which the goods came in; missing if the location is empty. */
  ngay_NhapKho: maybe(''),
  soLuong_Thung: 0,
  soLuong: 0,
  /** Number of cartons that fit, despite the name. */
  max_CBM: maybe(0),
};
export type TrucQuanLocation = typeof location;
