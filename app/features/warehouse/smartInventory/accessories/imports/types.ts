import { accessory } from '../types';

/** A bill on which accessories come into a warehouse. */
export const importBill = {
  id_PhieuNhapKho: 0,
  so_PhieuNhapKho: '',
  maHang: '',
  ngay_NhapKho: '',
  tenKhachHang: '',
};
export type ImportBill = typeof importBill;

export const importLine = {
  ...accessory,
  id_NPL: 0,
  soLuong_NhapKho: 0,
  /** Quantity that is in cartons already. */
  soLuong_DaNhap: 0,
  /** Quantity to put into a carton now; a text once the user has edited it. */
  soLuong_Nhap: 0 as number | string,
};
export type ImportLine = typeof importLine;
