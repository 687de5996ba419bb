import dayjs from '@/utils/dates';

import { bookingOf, inUnit, meetingNotice, validateRoom } from './rules';
import type { MeetingRoomItem } from './types';

test.each([
  ['07:59', 'Cuộc họp sắp diễn ra'],
  ['08:00', 'Cuộc họp đang diễn ra'],
  ['09:29', 'Cuộc họp đang diễn ra'],
  ['09:30', undefined],
])('at %s a room says: %s', (time, title) => {
  const meeting = { thoiGian_BatDau: '2024-06-05T01:00:00Z', thoiGian_KetThuc: '2024-06-05T02:30:00Z' };
  const notice = meetingNotice(meeting, dayjs(`2024-06-05T${time}:00+07:00`));
  expect(notice?.title).toBe(title);
  if (notice) expect(notice.time).toBe('Thời gian: 05/06/2024 - (08:00 - 09:30)');
  expect(meetingNotice({ ...meeting, thoiGian_KetThuc: undefined })).toBeUndefined();
});

test.each([
  [{ donViID: 7, idDonVi: undefined }, 7],
  [{ donViID: 0, idDonVi: 8 }, 8],
  [{ donViID: 0, idDonVi: undefined }, 9],
])('a room stays in its unit, whichever name that has: %j', (unit, donViID) => {
  expect(inUnit(unit as MeetingRoomItem, 9).donViID).toBe(donViID);
});

test('accepts a room only with a name, a whole number of seats and complete devices', () => {
  const device = { key: 1, deviceName: 'Máy chiếu', quantity: '03', status: 1 };
  const room = { tenPhongHop: 'A1', soGhe: '12', devices: [device] };
  expect(validateRoom(room)).toBeUndefined();
  for (const fault of [
    { tenPhongHop: ' ' },
    { soGhe: '' },
    { soGhe: '1,5' },
    { devices: [device, { ...device, status: undefined }] },
    { devices: [{ ...device, quantity: '' }] },
  ])
    expect(validateRoom({ ...room, ...fault })).toBeDefined();
  const bare = { ...room, devices: [] };
  expect([validateRoom(bare), validateRoom(bare, 1)]).toEqual([undefined, expect.any(String)]);
});

test('sends no number of people if nobody was ever chosen, and 0 if all were removed', () => {
  const start = dayjs('2024-06-05T14:15:00+07:00');
  const form = { noiDung: '', ghiChu: '', start, end: start.add(1, 'hour') };
  expect(bookingOf(7, form)).toMatchObject({
    roomID: 7,
    soNguoi_ThamGia: null,
    thoiGian_BatDau: '05/06/2024 14:15',
    thoiGian_KetThuc: '05/06/2024 15:15',
    invites: [],
  });
  expect(bookingOf(7, { ...form, invites: [] }).soNguoi_ThamGia).toBe(0);
});
