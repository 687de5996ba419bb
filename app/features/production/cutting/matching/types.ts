import { maybe } from '@/services/response/responseAs';

/** An item at a branch, with how much of it is matched. */
export const maHangItem = {
  maHang: '',
  maChiNhanh: '',
  tenChiNhanh: '',
  sl_SanPham: 0,
  soSanPham_PhoiKien: 0,
};
export type BtpMaHangItem = typeof maHangItem;

/** The parts of one size of a lay: still to be matched, or in a basket. */
export const phoiKienItem = {
  id_ThuTuTrai: 0,
  thuTuTrai: 0,
  ngayTrai: '',
  dauBan: '',
  ten_NhanSu_Cat: '',
  ten_NhanSu_Trai: '',
  ten_NhanSu_KiemCat: '',
  ten_NhanSu_KiemTrai: '',
  ten_NhanSu_PhoiKien: '',
  ngayPhoiKien: maybe(''),
  tenChungLoaiVatTu_Goc: '',
  itemCode_VatTu: '',
  maHang: '',
  tenMau_SanPham: '',
  tenSoDo: '',
  tenCo_SanPham: '',
  tong_SoLa: 0,
  tong_SoSP: 0,
  soSP_ConLai: 0,
  /** This field and the next become texts when the user edits them. */
  soSanPham_PhoiKien: 0 as number | string,
  gioPhoiKien: 0 as number | string,
  /** 0: in no basket yet. */
  id_GioPhoiKien: 0,
  viTriPhoiKien: '',
  canEdit_PK: false,
};
export type PhoiKienItem = typeof phoiKienItem;
