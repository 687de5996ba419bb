import { shared } from '../../area';
import { colleagues, headOffice, presentOf, units } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal } from '../../http';
import { records } from '../../records';
import { type CalendarRow, calendarRows, hasCalendar } from '../calendar/rows';

export interface Room {
  id: number;
  donViID: number;
  tenPhongHop: string;
  soGhe_ToiDa: number;
}

/** Booking of a room for a period. */
export interface Booking {
  id: number;
  roomID: number;
  /** In epoch milliseconds. */
  batDau: number;
  ketThuc: number;
  /** Calendar entry that the room is booked for. */
  lich: CalendarRow;
  trangThai: string;
}

export const WAITS = 'Chờ duyệt';
/** Status of a cancelled booking. It is still shown, but the room is free. */
export const CANCELLED = 'Đã hủy';

export const roomNames = ['Phòng họp lớn', 'Phòng họp A1', 'Phòng tiếp khách'];

/**
 * Possible participants of a meeting in this room, `offset` days from today. In the head office these are the
 * leaders of all branches.
 */
const comersTo = ({ donViID }: Room, offset: number) =>
  presentOf(colleagues, -offset).filter(person =>
    donViID === headOffice.donViID ? person.laLanhDao : person.donviID === donViID && hasCalendar(person),
  );

/** Meeting rooms and their bookings, by calendar entries as well as by meetings. */
export const meetingRooms = shared(accounts => {
  const rows = calendarRows(accounts);
  const rooms = records(
    [headOffice, ...units].flatMap(({ donViID }, unit) =>
      roomNames.map((tenPhongHop, index): Room => ({
        id: roomNames.length * unit + index + 1,
        donViID,
        tenPhongHop,
        soGhe_ToiDa: [40, 12, 8][index],
      })),
    ),
    'id',
    'ROOM_404',
    'Không tìm thấy phòng họp',
  );
  const at = (offset: number, hour: number) => new Date(day(offset, hour)).getTime();
  const bookings = records<Booking>([], 'id', 'BOOKING_404', 'Không tìm thấy lịch đặt phòng');

  const standing = () => bookings.all.filter(({ trangThai }) => trangThai !== CANCELLED);
  const ofRoom = (roomID: number) => standing().filter(booking => booking.roomID === roomID);
  /** Returns a booking that overlaps with this period; the entry's own booking doesn't count. */
  const taking = (roomID: number, batDau: number, ketThuc: number, idLich?: number) =>
    ofRoom(roomID).find(
      booking => booking.batDau < ketThuc && booking.ketThuc > batDau && booking.lich.id !== idLich,
    );

  const ofEntry = (idLich: number) => standing().find(({ lich }) => lich.id === idLich);
  /** Frees the room of a calendar entry. */
  const release = (idLich: number) => {
    const booking = ofEntry(idLich);
    if (booking) booking.trangThai = CANCELLED;
  };

  /** Books a room for a calendar entry, and cancels the entry's previous booking. */
  const book = (asked: Omit<Booking, 'id' | 'trangThai'>): Booking => {
    const { roomID, batDau, ketThuc, lich } = asked;
    const { tenPhongHop } = rooms.find(roomID);
    if (taking(roomID, batDau, ketThuc, lich.id))
      throw new Refusal(409, 'ROOM_TAKEN', `${tenPhongHop} đã có người đặt trong thời gian này`);
    const known = ofEntry(lich.id);
    if (known?.roomID === roomID && known.batDau === batDau && known.ketThuc === ketThuc) return known;
    release(lich.id);
    const made = { ...asked, id: bookings.newId(), trangThai: WAITS };
    bookings.all.push(made);
    return made;
  };

  /** Books a room for a meeting, and adds the meeting to the calendars of its host and guests. */
  const meet = (
    roomID: number,
    meeting: Omit<CalendarRow, 'id' | 'parent' | 'loai' | 'xacNhan' | 'images'>,
  ) => {
    const lich: CalendarRow = {
      id: rows.newId(),
      parent: 0,
      loai: 0,
      xacNhan: {},
      images: [],
      ...meeting,
    };
    const made = book({ roomID, batDau: lich.thoiGianBatDau, ketThuc: lich.thoiGianKetThuc, lich });
    rows.all.push(lich);
    return made;
  };

  for (const number of times(14, id => id)) {
    const room = pick(rooms.all, 2 * number);
    const comers = comersTo(room, number % 7);
    const host = pick(comers, number);
    const thoiGianBatDau = at(number % 7, 8 + (number % 2) * 5);
    meet(room.id, {
      tieuDe: pick(['Họp tổ trưởng', 'Duyệt mẫu mùa hè', 'Rà soát kế hoạch tháng'], number),
      thoiGianBatDau,
      thoiGianKetThuc: thoiGianBatDau + 2 * 3_600_000,
      nguoiTao: host.userID,
      nguoiThucHien: [host, ...comers.filter(person => person !== host).slice(0, 4)].map(
        ({ userID }) => userID,
      ),
    });
  }

  return { rooms, bookings, ofRoom, ofEntry, taking, release, book, meet };
});
