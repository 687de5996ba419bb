import type { CalendarEntry } from '@/features/office/calendar/types';

import type { Accounts } from '../../accounts';
import { daysOff, type Person } from '../../company';
import { moment } from '../../demo';
import { Refusal } from '../../http';
import { part } from '../../records';
import { keep } from '../../uploads';
import { meetingRooms } from '../meetingRooms/rooms';
import { type CalendarRow, calendarRows } from './rows';

const HOUR = 3_600_000;

/** Always returns a list: a form field with a single value isn't parsed as one. */
export const listOf = <T>(value: T | T[] | undefined) => [value ?? []].flat() as T[];

/** Person whose calendar the entry is in. */
export const ownerOf = (person: Person) => part(person, 'userID', 'hoTen', 'tenChucVu');
const makerOf = (person: Person) => part(person, 'userID', 'hoTen');

/** Days of leave aren't saved as entries, so their ID is 0. */
const leaveOf = (person: Person, from: number, to: number): CalendarEntry[] =>
  daysOff(person, from, to).map(morning => ({
    id: 0,
    idLich: 0,
    loai: 0,
    tieuDe: 'Nghỉ phép năm',
    tenCongViec: 'Nghỉ phép năm',
    ngay: morning.slice(0, 10),
    userCreate: makerOf(person),
    userThucHien: ownerOf(person),
  }));

/** Calendar entries in the app's format. An entry of several days is returned once: the app splits it. */
export function entriesOf(accounts: Accounts) {
  const rows = calendarRows(accounts);
  const { book, release } = meetingRooms(accounts);
  let lastImage = 0;

  const byId = (userID: number) => accounts.people.find(person => person.userID === userID)!;

  const entryOf = (row: CalendarRow, person: Person) => {
    const { id, tieuDe, nguoiTao } = row;
    return {
      ...part(row, 'parent', 'loai', 'thoiGianBatDau', 'thoiGianKetThuc', 'diaDiem', 'ghiChu'),
      ...part(row, 'lapLai', 'ketThucLapLai', 'thongBao1'),
      id,
      idLich: id,
      tieuDe,
      tenCongViec: tieuDe,
      source: 'mobile',
      userCreate: makerOf(byId(nguoiTao)),
      userThucHien: ownerOf(person),
      nguoiTao_ID: nguoiTao,
    } satisfies CalendarEntry;
  };

  const isIn = (row: CalendarRow, from: number, to: number) => {
    const end = row.lapLai ? (row.ketThucLapLai ?? Infinity) + 24 * HOUR : row.thoiGianKetThuc;
    return row.thoiGianBatDau < to && end >= from;
  };

  /** Saves the fields of a form and returns the people who are newly invited. */
  function fill(row: CalendarRow, body: any) {
    const [thoiGianBatDau, thoiGianKetThuc] = [body.thoiGianBatDau, body.thoiGianKetThuc].map(moment);
    const tieuDe = String(body.tieuDe ?? '').trim();
    if (!tieuDe) throw new Refusal(400, 'CAL_02', 'Chưa nhập tên công việc');
    if (!(thoiGianKetThuc >= thoiGianBatDau)) throw new Refusal(400, 'CAL_03', 'Thời gian không hợp lệ');
    const invited = listOf<string>(body.invites).map(
      text => accounts.of(JSON.parse(text).maNS)!.person.userID,
    );
    if (body.roomID)
      book({ roomID: Number(body.roomID), batDau: thoiGianBatDau, ketThuc: thoiGianKetThuc, lich: row });
    else release(row.id);
    const known = row.nguoiThucHien;
    Object.assign(row, {
      tieuDe,
      thoiGianBatDau,
      thoiGianKetThuc,
      diaDiem: body.diaDiem,
      lapLai: Number(body.lapLai ?? 0),
      // Fields that the form leaves out are cleared, except for the notes and `hoanThanh` (done).
      ketThucLapLai: body.ketThucLapLai ? moment(body.ketThucLapLai) : null,
      thongBao1: body.thongBao1 ? moment(body.thongBao1) : null,
      nguoiThucHien: [row.nguoiTao, ...invited],
      ...(body.ghiChu && { ghiChu: body.ghiChu }),
      ...(body.hoanThanh && { hoanThanh: body.hoanThanh === 'true' }),
    } satisfies Partial<CalendarRow>);
    return invited.filter(userID => !known.includes(userID)).map(byId);
  }

  return {
    rows,
    byId,
    entryOf,
    fill,
    entriesIn: (person: Person, from: number, to: number): CalendarEntry[] => [
      ...rows.all
        .filter(row => row.nguoiThucHien.includes(person.userID) && isIn(row, from, to))
        .map(row => entryOf(row, person)),
      ...leaveOf(person, from, to),
    ],
    /** Returns a row if the user may change it, which only its creator may. */
    own(id: unknown, user: Person) {
      const row = rows.find(id);
      if (row.nguoiTao !== user.userID)
        throw new Refusal(403, 'CAL_403', 'Chỉ người tạo lịch được thay đổi lịch này');
      return row;
    },
    addImages(row: CalendarRow, files: File | File[] | undefined) {
      for (const file of listOf(files)) row.images.push({ id: ++lastImage, image: keep(file) });
      return row.images;
    },
  };
}
