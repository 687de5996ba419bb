import { maybe } from '@/store/told';

/** An error that was found on a line. */
export const foundError = {
  idKiem: 0,
  thoiGianTao: '',
  /** Missing until it is repaired. */
  thoiGianSua: maybe(''),
  tenBoPhan: '',
  tenChiTiet: '',
  tenLoi: '',
  /** 2 is repaired. */
  trangThai: 0,
};
export type ErrorHistoryItem = typeof foundError;

/** A part of an item that a line sews. */
export const itemPart = { maHang: '', tenChiTiet: '' };
