import { shared } from '../../area';
import { headOffice, units } from '../../company';
import { day, times } from '../../demo';
import { Refusal } from '../../http';
import { records } from '../../records';

export interface Room {
  id: number;
  donViID: number;
  tenPhongHop: string;
  soGhe_ToiDa: number;
}

/** A time for which a room is taken. */
export interface Booking {
  id: number;
  roomID: number;
  /** In epoch milliseconds. */
  batDau: number;
  ketThuc: number;
  /** The calendar entry it was made with. */
  idLich?: number;
  /** It can still be looked at, but takes no room any more. */
  cancelled?: boolean;
}

export const roomNames = ['Phòng họp lớn', 'Phòng họp A1', 'Phòng tiếp khách'];

/** The company's meeting rooms and who has booked them, for calendar entries and meetings alike. */
export const meetingRooms = shared(() => {
  const rooms = records(
    [headOffice, ...units].flatMap(({ donViID }, unit) =>
      roomNames.map((tenPhongHop, place): Room => ({
        id: roomNames.length * unit + place + 1,
        donViID,
        tenPhongHop,
        soGhe_ToiDa: [40, 12, 8][place],
      })),
    ),
    'id',
    'ROOM_404',
    'Không tìm thấy phòng họp',
  );
  const at = (offset: number, hour: number) => new Date(day(offset, hour)).getTime();
  const bookings = records(
    times(14, (id): Booking => {
      const batDau = at(id % 7, 8 + (id % 2) * 5);
      return { id, roomID: 1 + ((id * 2) % rooms.all.length), batDau, ketThuc: batDau + 2 * 3_600_000 };
    }),
    'id',
    'BOOKING_404',
    'Không tìm thấy lịch đặt phòng',
  );

  const ofRoom = (roomID: number) =>
    bookings.all.filter(booking => booking.roomID === roomID && !booking.cancelled);
  /** What takes a room in a span; an entry's own booking is no obstacle to it. */
  const taking = (roomID: number, batDau: number, ketThuc: number, idLich?: number) =>
    ofRoom(roomID).find(
      booking =>
        booking.batDau < ketThuc &&
        booking.ketThuc > batDau &&
        (idLich === undefined || booking.idLich !== idLich),
    );

  /** Frees the room of a calendar entry. */
  const release = (idLich: number) => {
    for (const { id } of bookings.all.filter(booking => booking.idLich === idLich)) bookings.remove(id);
  };

  return {
    rooms,
    bookings,
    ofRoom,
    taking,
    release,
    /** An entry that had a room gives it up for the new one. */
    book(booking: Omit<Booking, 'id'>): Booking {
      const { roomID, batDau, ketThuc, idLich } = booking;
      const { tenPhongHop } = rooms.find(roomID);
      if (taking(roomID, batDau, ketThuc, idLich))
        throw new Refusal(409, 'ROOM_TAKEN', `${tenPhongHop} đã có người đặt trong thời gian này`);
      if (idLich !== undefined) release(idLich);
      const made = { ...booking, id: bookings.newId() };
      bookings.all.push(made);
      return made;
    },
  };
});
