import { AppColors } from '@/theme';
import dayjs, { type Day, formatDate } from '@/utils/dates';
import { readNumber } from '@/utils/numbers';

import type {
  Attendee,
  MeetingBookingItem,
  MeetingDeviceItem,
  MeetingRoomItem,
  NewBooking,
  NewDevice,
} from './types';

export const deviceStates = [
  { id: 1, name: 'Sử dụng tốt', color: AppColors.green },
  { id: 2, name: 'Đã cũ', color: AppColors.orangeMVA },
  { id: 3, name: 'Hỏng hóc', color: AppColors.red },
];

/** A room in a unit's list, with `donViID` set: the response may have it under another name. */
export const inUnit = (room: MeetingRoomItem, donViID: number): MeetingRoomItem => ({
  ...room,
  donViID: room.donViID || room.idDonVi || donViID,
});

/** What the card of a room says of the meeting that runs there or comes next; nothing once it is over. */
export function meetingNotice(
  { thoiGian_BatDau, thoiGian_KetThuc }: Pick<MeetingRoomItem, 'thoiGian_BatDau' | 'thoiGian_KetThuc'>,
  now: Day = dayjs(),
) {
  const [start, end] = [thoiGian_BatDau, thoiGian_KetThuc].map(time => dayjs(time ?? null));
  if (!start.isValid() || !end.isValid() || !now.isBefore(end)) return undefined;
  return {
    title: now.isBefore(start) ? 'Cuộc họp sắp diễn ra' : 'Cuộc họp đang diễn ra',
    time: `Thời gian: ${start.format('DD/MM/YYYY')} - (${start.format('HH:mm')} - ${end.format('HH:mm')})`,
  };
}

/** A line of a device editor, as it is typed. */
export interface DeviceEditRow {
  /** Tells the lines apart. */
  key: number;
  /** Missing as long as the device isn't stored. */
  idDevice?: number;
  deviceName: string;
  quantity: string;
  status?: number;
}

export interface RoomForm {
  tenPhongHop: string;
  soGhe: string;
  devices: DeviceEditRow[];
}

export const fieldsOf = ({ tenPhongHop, soGhe_ToiDa }: MeetingRoomItem) => ({
  tenPhongHop,
  soGhe: String(soGhe_ToiDa ?? ''),
});

export const rowOf = (
  { id, tenThietBi, soLuong, tinhTrang }: MeetingDeviceItem,
  index: number,
): DeviceEditRow => ({
  key: index,
  idDevice: id,
  deviceName: tenThietBi,
  quantity: `${soLuong}`,
  status: tinhTrang,
});

const isCount = (text: string) => text.trim() !== '' && Number.isInteger(readNumber(text));

/** A room is made with at least one device; later it may lose them all. */
export function validateRoom({ tenPhongHop, soGhe, devices }: RoomForm, fewestDevices = 0) {
  const complete = devices.every(
    ({ deviceName, quantity, status }) => deviceName.trim() && isCount(quantity) && status,
  );
  return tenPhongHop.trim() && isCount(soGhe) && complete && devices.length >= fewestDevices
    ? undefined
    : 'Vui lòng nhập đầy đủ thông tin phòng họp và thiết bị.';
}

/** A room as it is sent, but for its devices. */
export const roomOf = ({ tenPhongHop, soGhe }: RoomForm) => ({
  tenPhongHop: tenPhongHop.trim(),
  soGhe_ToiDa: soGhe.trim() ? Number(soGhe) : undefined,
});

export const deviceOf = ({ deviceName, quantity, status }: DeviceEditRow): NewDevice => ({
  tenThietBi: deviceName.trim(),
  soLuong: Number(quantity),
  tinhTrang: status!,
});

/** What a decision about a meeting rests on. */
export const decidedUpon = ({ noiDung, thoiGian_BatDau, thoiGian_KetThuc }: MeetingBookingItem) => [
  noiDung,
  thoiGian_BatDau,
  thoiGian_KetThuc,
];
/** Key for the user's decisions: if time or subject change, the meeting has to be decided on again. */
export const meetingKey = (meeting: MeetingBookingItem) =>
  JSON.stringify([meeting.id, ...decidedUpon(meeting)]);

export interface BookingForm {
  /** Unit from which the chair is selected. */
  chairUnit?: number;
  chair?: Attendee;
  noiDung: string;
  start: Day;
  end: Day;
  ghiChu: string;
  /** Missing as long as nobody has been chosen. */
  invites?: Attendee[];
}

export const bookingOf = (roomID: number, form: BookingForm): NewBooking => ({
  roomID,
  maNS_ID_ChuTri: form.chair?.maNS_ID,
  noiDung: form.noiDung,
  soNguoi_ThamGia: form.invites?.length ?? null,
  thoiGian_BatDau: formatDate(form.start, 'DD/MM/YYYY HH:mm'),
  thoiGian_KetThuc: formatDate(form.end, 'DD/MM/YYYY HH:mm'),
  ghiChu: form.ghiChu,
  invites: (form.invites ?? []).map(({ maNS_ID, maNS }) => ({ maNS_ID, maNS })),
});
