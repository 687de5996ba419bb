import type { DateLike } from '@/utils/dates';

/** An exam paper, found by its code; it is sent back unchanged. */
export interface BaiThiItem {
  id_QRCode: number;
  maNS: string | null;
  qrcode: string;
  thoiGian_ThuBai: string | null;
}

export const attendance = {
  hoTen: '',
  cccd: '',
  // A string or milliseconds, as birthdays are sent in milliseconds.
  ngaySinh: undefined as DateLike,
  thoiGian: undefined as DateLike,
};
export type DiemDanhItem = typeof attendance;

export interface NewAttendance {
  hoTen: string;
  cccd: string;
  /** In milliseconds since 1970. */
  ngaySinh: number;
}
