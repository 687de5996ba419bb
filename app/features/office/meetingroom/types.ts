import type { NhanSuItem } from '@/components/people/PersonRow';

export const PREFIX = 'meetingroom/';

/** A unit that has meeting rooms. */
export interface DonViItem {
  donViID: number;
  tenDonVi: string;
}

export interface MeetingRoomItem {
  id: number;
  tenPhongHop: string;
  soGhe_ToiDa: number | null;
  /** Nobody meets there now. */
  isTrong: boolean;
  /** Of the meeting that runs there or comes next, in ISO 8601. */
  thoiGian_BatDau?: string | null;
  thoiGian_KetThuc?: string | null;
  donViID: number;
  tenDonVi: string;
}

export interface MeetingDeviceItem {
  id: number;
  roomID: number;
  tenThietBi: string;
  soLuong: number;
  /** See `deviceStates`. */
  tinhTrang: number;
}

export type NewDevice = Omit<MeetingDeviceItem, 'id' | 'roomID'>;

export interface NewRoom {
  donViID: number;
  tenPhongHop: string;
  soGhe_ToiDa: number;
  items: NewDevice[];
}

export interface RoomChange {
  idRoom: number;
  donViID: number;
  tenPhongHop: string;
  tenDonVi: string;
  soGhe_ToiDa: number;
}

export type Attendee = NhanSuItem & { maNS_ID: number };

export interface NewBooking {
  roomID: number;
  maNS_ID_ChuTri?: number;
  noiDung: string;
  /** Null while nobody has been chosen. */
  soNguoi_ThamGia: number | null;
  /** "DD/MM/YYYY HH:mm" */
  thoiGian_BatDau: string;
  thoiGian_KetThuc: string;
  ghiChu: string;
  invites: { maNS_ID: number; maNS: string }[];
}

/** A booked meeting; what the signed-in user may do about it the back end decides. */
export interface MeetingBookingItem {
  id: number;
  roomID: number;
  tenPhongHop?: string;
  noiDung?: string;
  ghiChu?: string | null;
  tenNguoiChuTri?: string | null;
  thoiGian_BatDau?: string;
  thoiGian_KetThuc?: string;
  trangThai?: string;
  invites?: Attendee[] | null;
}

export interface BookingId {
  bookingID: number;
}
