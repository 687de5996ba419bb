import { maybe } from '@/services/response/responseAs';

/** An error that was found on a line. */
export const foundError = {
  thoiGianTao: '',
  /** Missing until it is repaired. */
  thoiGianSua: maybe(''),
  /** The line, which not all back ends tell. */
  tenBoPhan: maybe(''),
  tenChiTiet: '',
  tenLoi: '',
  /** 2 is repaired. */
  trangThai: 0,
};
export type ErrorHistoryItem = typeof foundError;

/** A part of an item that a line sews. */
export const itemPart = { maHang: '', tenChiTiet: '' };
