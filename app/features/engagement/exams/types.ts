import type { DateLike } from '@/utils/dates';

/** An exam paper by the code on it; it goes back as it came. */
export interface BaiThiItem {
  id_QRCode: number;
  maNS: string | null;
  qrcode: string;
  thoiGian_ThuBai: string | null;
}

export const attendance = {
  hoTen: '',
  cccd: '',
  // Texts or milliseconds, as birthdays are sent.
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
