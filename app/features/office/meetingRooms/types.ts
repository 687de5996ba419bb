import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'meetingroom/';

/** A unit that has meeting rooms. */
export const unit = { donViID: 0, tenDonVi: '' };
export type DonViItem = typeof unit;

export const room = {
  ...unit,
  /** The list's name for `donViID`. */
  idDonVi: maybe(0),
  id: 0,
  tenPhongHop: '',
  soGhe_ToiDa: maybe(0),
  /** Whether the room is free now. */
  isTrong: false,
  /** Times of the current or next meeting, in ISO 8601. */
  thoiGian_BatDau: maybe(''),
  thoiGian_KetThuc: maybe(''),
};
export type MeetingRoomItem = typeof room;

export const device = {
  id: 0,
  roomID: 0,
  tenThietBi: '',
  soLuong: 0,
  /** See `deviceStates`. */
  tinhTrang: 0,
};
export type MeetingDeviceItem = typeof device;

export type NewDevice = Omit<MeetingDeviceItem, 'id' | 'roomID'>;

/** New state of a device; without an `id`, a new device. */
export type DeviceChange = NewDevice & { id?: number };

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
  soGhe_ToiDa?: number;
}

export const attendee = { maNS_ID: 0, maNS: '', hoTen: '', tenChucVu: maybe('') };
export type Attendee = typeof attendee;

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

/** A booked meeting, as it was entered; its state and who may do what about it the back end alone knows. */
export const booking = {
  noiDung: maybe(''),
  ghiChu: maybe(''),
  thoiGian_BatDau: maybe(''),
  thoiGian_KetThuc: maybe(''),
  invites: [attendee],
};
export type MeetingBookingItem = typeof booking & {
  id: number;
  roomID: number;
  tenPhongHop?: string;
  deeds?: Deed[];
};

/** What somebody can do about a booked meeting. */
export type Deed = 'cancelled' | 'approved' | 'joined';
