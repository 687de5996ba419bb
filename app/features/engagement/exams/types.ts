/** An exam paper by the code on it; it goes back as it came. */
export interface BaiThiItem {
  id_QRCode: number;
  maNS: string | null;
  qrcode: string;
  thoiGian_ThuBai: string | null;
}

export const attendance = { hoTen: '', cccd: '', ngaySinh: '', thoiGian: '' };
export type DiemDanhItem = typeof attendance;

export interface NewAttendance {
  hoTen: string;
  cccd: string;
  /** In milliseconds since 1970. */
  ngaySinh: number;
}
