import { maybe } from '@/store/told';

/** A location of the warehouse, with what stands there. */
export const location = {
  id_ViTriKho: 0,
  ma_ViTriKho: '',
  /** The row of shelving it stands in. */
  day: '',
  tenKhachHang: '',
  maHang: '',
  tenChungLoaiVatTu: '',
  tenMau_VatTu: '',
  tenCo_VatTu: '',
  /** When its goods came in; missing where none lie. */
  ngay_NhapKho: maybe(''),
  soLuong_Thung: 0,
  soLuong: 0,
  /** How many cartons fit. */
  max_CBM: maybe(0),
};
export type TrucQuanLocation = typeof location;
