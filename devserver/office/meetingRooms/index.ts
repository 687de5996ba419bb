/*
 * Serves meeting rooms, their devices and their bookings, on top of the records that rooms.ts
 * shares with the calendar. A booking request goes through meet, which reserves the room and adds
 * the calendar entry, and then tell notifies managers and guests. After that, decide changes the
 * booking's status, and a cancellation also removes the calendar entry. Changes to rooms and
 * devices need the manager's right, while booking is open to every user.
 */
import type * as app from '@/features/office/meetingRooms/requests';
import type { MeetingDeviceItem, MeetingRoomItem } from '@/features/office/meetingRooms/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { headOffice, type Person, unitChoice, units } from '../../company';
import { moment, pick, times, written } from '../../demo';
import { Refusal } from '../../http';
import { records } from '../../records';
import { calendarRows, removeRow } from '../calendar/rows';
import { type Booking, CANCELLED, meetingRooms, type Room } from './rooms';

/**
 * The right that guards the room and device changes; its holders also approve bookings and are
 * notified of new ones.
 */
const MANAGES = 'meetingManager';

/**
 * Gives an empty name when the id belongs to neither the head office nor a branch.
 */
const unitName = (id: number) => [headOffice, ...units].find(({ donViID }) => donViID === id)?.tenDonVi ?? '';

const attendee = ({ maNS_ID, maNS, hoTen, tenChucVu }: Person) => ({ maNS_ID, maNS, hoTen, tenChucVu });

export const meetingroom: Area = (accounts, outside) => {
  const { rooms, bookings, ofRoom, meet } = meetingRooms(accounts);
  const rows = calendarRows(accounts);
  // Ids run through all the rooms and then start over with the next kind of device. With 12 rooms,
  // id 14 belongs to room 1 + 13 % 12 = 2 and has kind index 1.
  const devices = records(
    times(3 * rooms.all.length, (id): MeetingDeviceItem => ({
      id,
      roomID: 1 + ((id - 1) % rooms.all.length),
      tenThietBi: pick(
        ['Máy chiếu', 'Bảng trắng', 'Micro không dây'],
        Math.floor((id - 1) / rooms.all.length),
      ),
      soLuong: 1 + (id % 3),
      tinhTrang: 1 + (id % 3),
    })),
    'id',
    'DEVICE_404',
    'Không tìm thấy thiết bị',
  );
  // The assertion relies on bookings naming only users who have an account here.
  const byId = (userID: number) => accounts.people.find(person => person.userID === userID)!;
  // Leaves out nguoiTao, who is the host and may be someone other than the user who made the
  // booking.
  const guestsOf = ({ lich: { nguoiTao, nguoiThucHien } }: Booking) =>
    nguoiThucHien.filter(userID => userID !== nguoiTao).map(byId);

  // Adds the room's current or next booking. With one from 9 to 11, the room is taken at 10; at 8
  // it is free, but the times are shown already.
  const shown = (room: Room): MeetingRoomItem => {
    const now = Date.now();
    // Cancelled bookings are left out by ofRoom, and finished ones by the filter. The filter also
    // makes a new array, so sorting doesn't reorder the stored bookings.
    const [next] = ofRoom(room.id)
      .filter(({ ketThuc }) => ketThuc > now)
      .sort((a, b) => a.batDau - b.batDau);
    return {
      ...room,
      idDonVi: undefined,
      tenDonVi: unitName(room.donViID),
      isTrong: !next || next.batDau > now,
      thoiGian_BatDau: next && new Date(next.batDau).toISOString(),
      thoiGian_KetThuc: next && new Date(next.ketThuc).toISOString(),
    };
  };
  const shownBooking = (booking: Booking): ReplyTo<typeof app.bookingRoomDetail> => ({
    noiDung: booking.lich.tieuDe,
    ghiChu: booking.lich.ghiChu,
    thoiGian_BatDau: written(booking.batDau),
    thoiGian_KetThuc: written(booking.ketThuc),
    invites: guestsOf(booking).map(attendee),
  });
  // Undefined for an unknown id; the booking route then falls back to the user or drops the guest.
  const find = (maNS_ID: number) => accounts.people.find(person => person.maNS_ID === maNS_ID);
  // Makes the handler for one status change; mayDecide says who is allowed to make it.
  const decide =
    (trangThai: string, mayDecide: (booking: Booking, user: Person) => boolean) =>
    ({ params }: { params: Record<string, string> }, user: Person) => {
      const booking = bookings.find(params.id);
      if (!mayDecide(booking, user))
        throw new Refusal(403, 'ROOM_403', 'Bạn không có quyền với lịch họp này');
      // Cancellation is final: a cancelled booking can't be approved, joined or cancelled again.
      // The right is checked first, so others get 403 whatever the status.
      if (booking.trangThai === CANCELLED) throw new Refusal(409, 'ROOM_CANCELLED', 'Lịch họp này đã hủy');
      booking.trangThai = trangThai;
      // The booking itself is kept with its new status; only the calendar entry goes.
      if (trangThai === CANCELLED) removeRow(rows, booking.lich.id);
    };
  const isManager = (_booking: Booking, user: Person) => user.permissions.includes(MANAGES);

  /** Notifies those who approve meetings, even of their own, and the guests. */
  const tell = (booking: Booking, user: Person) => {
    const { id, roomID, lich } = booking;
    const noiDung = lich.tieuDe;
    const { tenPhongHop } = rooms.find(roomID);
    const notify = (people: Person[], text: string) => {
      for (const { maNS } of people)
        outside.push(maNS, 'Lịch họp', text, { type: 'meeting', id, roomID, noiDung });
    };
    // Managers who are also guests get only the request for approval, since the second list leaves
    // them out. Comparing by object works because both lists come from accounts.people.
    const managers = accounts.people.filter(({ permissions }) => permissions.includes(MANAGES));
    notify(managers, `${user.hoTen} đặt ${tenPhongHop}: ${noiDung}. Chờ bạn duyệt`);
    notify(
      guestsOf(booking).filter(person => !managers.includes(person)),
      `${user.hoTen} mời bạn họp tại ${tenPhongHop}: ${noiDung}`,
    );
  };

  return {
    routes: {
      'GET /zund/api/meetingroom/units': (): ReplyTo<typeof app.getListDonVi> =>
        [headOffice, ...units].map(unitChoice),
      'GET /zund/api/meetingroom/units/:id/rooms': ({ params }): ReplyTo<typeof app.getListRoom> =>
        rooms.all
          .filter(({ donViID }) => String(donViID) === params.id)
          .map(room => ({ ...shown(room), idDonVi: room.donViID })),
      'GET /zund/api/meetingroom/units/:id/people': ({ params }): ReplyTo<typeof app.getListUsers> =>
        accounts.people.filter(({ donviID }) => String(donviID) === params.id).map(attendee),
      'POST /zund/api/meetingroom/rooms': withRight(MANAGES, ({ body: { items, ...room } }) => {
        // The new id is placed after the spread, so it wins over an id sent in the body. The
        // devices below do the same with id and roomID.
        const made = { ...room, id: rooms.newId() };
        rooms.all.push(made);
        for (const device of items) devices.all.push({ ...device, id: devices.newId(), roomID: made.id });
      }),
      'GET /zund/api/meetingroom/rooms/:id': ({ params }): ReplyTo<typeof app.roomDetail> =>
        shown(rooms.find(params.id)),
      'PUT /zund/api/meetingroom/rooms/:id': withRight(MANAGES, ({ params, body }) => {
        // A name has to be unique within its branch only. The room itself is excluded, so it can
        // be saved under its present name.
        const taken = rooms.all.some(
          ({ id, donViID, tenPhongHop }) =>
            String(id) !== params.id && donViID === body.donViID && tenPhongHop === body.tenPhongHop,
        );
        // Reported as a message in a normal answer, not as a Refusal, so the client has to compare
        // it with 'SUCCESS'.
        if (taken) return { message: 'Tên phòng họp đã có' };
        const { donViID, tenPhongHop, soGhe_ToiDa } = body;
        // Copies only these three fields, which keeps the room's id out of reach of the body.
        Object.assign(rooms.find(params.id), { donViID, tenPhongHop, soGhe_ToiDa });
        return { message: 'SUCCESS' };
      }),
      'DELETE /zund/api/meetingroom/rooms/:id': withRight(MANAGES, ({ params }) => {
        // A meeting that is still running blocks the deletion as well as a future one. Past and
        // cancelled bookings don't.
        if (ofRoom(Number(params.id)).some(({ ketThuc }) => ketThuc > Date.now()))
          throw new Refusal(409, 'ROOM_BOOKED', 'Phòng còn lịch họp, không thể xóa');
        // The filter returns a separate array, so removing devices doesn't disturb the loop.
        for (const { id } of devices.all.filter(({ roomID }) => String(roomID) === params.id))
          devices.remove(id);
        rooms.remove(params.id);
      }),
      'GET /zund/api/meetingroom/rooms/:id/devices': ({ params }): ReplyTo<typeof app.getListDevices> =>
        devices.all.filter(({ roomID }) => String(roomID) === params.id),
      'POST /zund/api/meetingroom/rooms/:id/devices': withRight(MANAGES, ({ params, body }) => {
        for (const device of body)
          devices.all.push({ ...device, id: devices.newId(), roomID: Number(params.id) });
      }),
      'PUT /zund/api/meetingroom/devices/:id': withRight(MANAGES, ({ params, body }) => {
        Object.assign(devices.find(params.id), body);
      }),
      'DELETE /zund/api/meetingroom/devices/:id': withRight(MANAGES, ({ params }) => {
        devices.remove(params.id);
      }),

      'POST /zund/api/meetingroom/bookings': ({ body }, user) => {
        const [batDau, ketThuc] = [moment(body.thoiGian_BatDau), moment(body.thoiGian_KetThuc)];
        // Written as a negation so that a time that is NaN is refused too, along with equal times.
        if (!(ketThuc > batDau))
          throw new Refusal(400, 'ROOM_TIME', 'Thời gian kết thúc phải sau thời gian bắt đầu');
        const room = rooms.find(body.roomID);
        // The host is the chosen chairperson, or the user when that id is unknown.
        const host = find(body.maNS_ID_ChuTri) ?? user;
        // Returning an empty array makes flatMap drop invited people who aren't found.
        const guests = (body.invites as Person[]).flatMap(({ maNS_ID }) => find(maNS_ID) ?? []);
        // Throws when the room is taken, so nobody is notified of a failed booking. A blank
        // subject is replaced by the room's name, and the Set keeps a host who is also invited
        // from being listed twice.
        const booking = meet(room.id, {
          tieuDe: body.noiDung.trim() || `Họp tại ${room.tenPhongHop}`,
          ghiChu: body.ghiChu,
          thoiGianBatDau: batDau,
          thoiGianKetThuc: ketThuc,
          nguoiTao: host.userID,
          nguoiThucHien: [...new Set([host, ...guests].map(({ userID }) => userID))],
        });
        tell(booking, user);
      },
      'GET /zund/api/meetingroom/bookings/:id': ({ params }): ReplyTo<typeof app.bookingRoomDetail> =>
        shownBooking(bookings.find(params.id)),
      'PUT /zund/api/meetingroom/bookings/:id': ({ params, body: { noiDung, ghiChu } }) => {
        // The booking and the calendar hold the same entry object, so this edit changes both.
        // Fields that weren't sent keep their values.
        const { lich } = bookings.find(params.id);
        Object.assign(lich, { tieuDe: noiDung ?? lich.tieuDe, ghiChu: ghiChu ?? lich.ghiChu });
      },
      'PUT /zund/api/meetingroom/bookings/:id/accept': decide('Đã duyệt', isManager),
      'PUT /zund/api/meetingroom/bookings/:id/join': decide('Có người tham gia', (booking, { maNS }) =>
        guestsOf(booking).some(person => person.maNS === maNS),
      ),
      'PUT /zund/api/meetingroom/bookings/:id/cancel': decide(
        CANCELLED,
        (booking, user) => isManager(booking, user) || booking.lich.nguoiTao === user.userID,
      ),
    },
  };
};
