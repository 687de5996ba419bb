/*
 * Converts between a calendar entry, the values of its edit form and the record that a save sends.
 * `formOf` fills the form, `refusalsOfEntry` checks it, and `recordOf` turns it into a record,
 * from which `savedFields` derives the entry's own fields. `mergeEntry` takes the same path for a
 * newer server entry, laying only the queued changes over it. Times are `Day` objects in the form,
 * epoch milliseconds in the fields made by `savedFields` and text in the record.
 */
import { Strings } from '@/i18n';
import { keptFileUri } from '@/platform/keptFiles';
import dayjs, { type Day, formatDate, parseDate } from '@/utils/dates';
import { changedFields, pick } from '@/utils/merge';
import { newPhotos, type Photo } from '@/utils/photos';
import { collectErrors } from '@/utils/validation';

import { evening, morning } from './split';
import type {
  BookingRoomItem,
  BookingUnitItem,
  CalendarEntry,
  CalendarImage,
  CalendarInvitee,
  CalendarSaveRecord,
  UnsentEntry,
} from './types';

export interface EntryForm {
  title: string;
  start: Day;
  end: Day;
  /** In minutes before the start, so that it moves with the start. */
  reminder?: number;
  repeat: number;
  repeatEnd?: Day;
  /** These three are missing until the user changes them: the values on the server then stay. */
  invites?: CalendarInvitee[];
  unit?: BookingUnitItem | null;
  room?: BookingRoomItem | null;
  /** Not sent yet. */
  photos: Photo[];
}

/**
 * Records are written with this format and `moment` reads them back with it, so both sides depend
 * on the same text.
 */
export const TIME = 'DD/MM/YYYY HH:mm';

/** The next full quarter of an hour; a full hour moves on to the next. */
function rounded(time: Day): Day {
  // At 10:07 the quotient rounds up to 1, giving 10:15, and 10:15 itself stays. At 10:00 the
  // result is 0, which falls back to 60 and gives 11:00.
  const minutes = Math.ceil(time.minute() / 15) * 15 || 60;
  return time.startOf('hour').add(minutes, 'minute');
}

/** When a new entry is proposed; nothing begins after the working day. */
export function proposedTimes(base: Day): Pick<EntryForm, 'start' | 'end'> {
  const next = rounded(base);
  // The limit is checked after rounding, so a base shortly before the evening can already move to
  // the next morning. A start exactly at the limit is kept, and its end then lies an hour after
  // it.
  const start = next.isAfter(evening(next)) ? morning(next.add(1, 'day')) : next;
  return { start, end: start.add(1, 'hour') };
}

/**
 * A kept file takes precedence over `path`.
 */
const imageUri = ({ kept, path = '' }: CalendarImage) => (kept ? keptFileUri(kept) : path);

export function formOf(entry: CalendarEntry | undefined, base: Day): EntryForm {
  if (!entry) return { title: '', ...proposedTimes(base), repeat: 0, photos: [] };
  // The entry stores the reminder as a moment, the form as a distance: a start at 09:00 with a
  // reminder at 08:45 gives 15, which `recordOf` turns back into 08:45.
  const { thoiGianBatDau, thoiGianKetThuc, thongBao1, ketThucLapLai, pendingSave } = entry;
  // Without a stored start the form uses `base`; without a stored end it ends at its start.
  const start = dayjs(thoiGianBatDau ?? base);
  return {
    title: entry.tieuDe ?? '',
    start,
    end: dayjs(thoiGianKetThuc ?? start),
    reminder: thongBao1 == null ? undefined : start.diff(thongBao1, 'minute'),
    repeat: entry.lapLai ?? 0,
    repeatEnd: ketThucLapLai == null ? undefined : dayjs(ketThucLapLai),
    invites: pendingSave?.invites,
    room: pendingSave?.room,
    photos: (pendingSave?.images ?? []).map(image => ({ id: image.filename!, uri: imageUri(image) })),
  };
}

/**
 * Needs either `minutes` or both `from` and `to`; a pair of times wins over `minutes`.
 */
interface Length {
  id: number;
  name: string;
  /** Duration from the start; if missing, a fixed part of the working day. */
  minutes?: number;
  from?: [hour: number, minute: number];
  to?: [hour: number, minute: number];
}

export const lengths: Length[] = [
  { id: 1, name: '1 phút', minutes: 1 },
  { id: 2, name: '5 phút', minutes: 5 },
  { id: 3, name: '15 phút', minutes: 15 },
  { id: 4, name: '30 phút', minutes: 30 },
  { id: 5, name: '1 giờ', minutes: 60 },
  { id: 6, name: '2 giờ', minutes: 120 },
  { id: 7, name: 'Sáng', from: [7, 30], to: [11, 30] },
  { id: 8, name: 'Chiều', from: [13, 30], to: [17, 30] },
  { id: 9, name: 'Cả ngày', from: [7, 30], to: [17, 30] },
];

const onDay = (day: Day, [hour, minute]: [number, number]) => day.startOf('day').hour(hour).minute(minute);

/**
 * A part of the day also replaces the time of the start: from 09:20, 'Sáng' gives 07:30 to 11:30
 * on that day, whereas 30 minutes give 09:20 to 09:50.
 */
export const lasting = (start: Day, { minutes, from, to }: Length) =>
  from && to
    ? { start: onDay(start, from), end: onDay(start, to) }
    : { start, end: start.add(minutes ?? 0, 'minute') };

export function hasLength({ start, end }: Pick<EntryForm, 'start' | 'end'>, { minutes, from, to }: Length) {
  // The third argument keeps fractions. Without it, 30 and a half minutes would be cut to 30 and
  // match that length.
  if (!from || !to) return end.diff(start, 'minute', true) === minutes;
  const isAt = (time: Day, [hour, minute]: [number, number]) =>
    time.hour() === hour && time.minute() === minute;
  return isAt(start, from) && isAt(end, to);
}

export function refusalsOfEntry({ title, start, end, repeat, repeatEnd }: EntryForm) {
  const { invalidEndTime, invalidEndLoopTime, endLoopBeforeStart } = Strings.screens.calendar.errors;
  // Compares whole days, so a repetition may end on the very day it starts. Without a repetition
  // or an end date nothing is refused. An end before today is reported first, and only otherwise
  // is it compared with the start.
  const endsBefore = (day: Day) => repeat > 0 && repeatEnd !== undefined && repeatEnd.isBefore(day, 'day');
  return collectErrors({
    title: [!title.trim(), Strings.common.errors.thisIsRequired],
    end: [end.isBefore(start), invalidEndTime],
    repeatEnd: endsBefore(dayjs()) ? [true, invalidEndLoopTime] : [endsBefore(start), endLoopBeforeStart],
  });
}

const codesOf = (invites: readonly CalendarInvitee[] = []) =>
  invites
    .map(({ maNS_ID }) => maNS_ID)
    .sort()
    .join();

/**
 * Compares the sorted `maNS_ID` values, so order doesn't matter and a missing list equals an empty
 * one. Sorting works on a mapped copy and leaves the callers' lists as they were.
 */
export const areSame = (
  invites: readonly CalendarInvitee[],
  others: readonly CalendarInvitee[] | undefined,
) => codesOf(invites) === codesOf(others);

/** What the user has changed since the form was opened. */
export const changesOf = (opened: EntryForm, form: EntryForm) =>
  changedFields(form, opened, [
    ['start', 'end'],
    ['repeat', 'repeatEnd'],
  ]);

/**
 * Request data for an entry. Fields that couldn't be loaded are omitted, so that they don't change on the
 * server.
 */
export function recordOf(
  form: EntryForm,
  held: CalendarEntry | undefined,
  changed?: (keyof EntryForm)[],
  storedPhotos?: number,
): CalendarSaveRecord {
  // For a held entry, `room` has three states: undefined leaves `roomID` undefined, null makes it
  // null, and a room gives its ID. For a new entry undefined becomes null too.
  const { start, end, reminder, repeat, repeatEnd, room } = form;
  // `formOf` uses the filename of a waiting photo as its ID, so the search below finds its
  // existing record. Without it, a photo waiting as `a.jpg` would be recorded again as
  // `a.jpg.jpg`.
  const waiting = held?.pendingSave?.images ?? [];
  return {
    id: held?.id ?? null,
    localID: held?.localID ?? Date.now(),
    tenViec: form.title.trim(),
    diaChi: held?.diaDiem ?? '',
    batDau: start.format(TIME),
    ketThuc: end.format(TIME),
    ghiChu: '',
    thongBao1: reminder === undefined ? null : start.subtract(reminder, 'minute').format(TIME),
    thongBao2: formatDate(held?.thongBao2, TIME) || null,
    hoanThanh: null,
    lapLai: repeat,
    ketThucLapLai: repeat && repeatEnd ? repeatEnd.format('DD/MM/YYYY') : null,
    invites: form.invites ?? (held ? undefined : []),
    roomID: room === undefined && held ? undefined : (room?.id ?? null),
    room,
    images: newPhotos(form.photos).map(
      ({ id, uri }) =>
        waiting.find(({ filename }) => filename === id) ?? {
          local: true,
          path: uri,
          filename: `${id}.jpg`,
          name: `${id}.jpg`,
        },
    ),
    photosBefore: held?.pendingSave ? held.pendingSave.photosBefore : storedPhotos,
    // Includes earlier changes that are still queued.
    changed: held && changed && [...(held.pendingSave?.changed ?? []), ...changed],
  };
}

/** Merges the user's queued changes into the entry as the server has it now. */
export function mergeEntry(mine: UnsentEntry, told: CalendarEntry): CalendarSaveRecord {
  const { changed = [], images } = mine.pendingSave;
  // Merging forms instead of records keeps the reminder relative: if the server has 09:00 with a
  // reminder at 08:45 and only the start was changed here, to 14:00, the reminder becomes 13:45.
  const [form, latest] = [mine, told].map(entry => formOf(entry, dayjs()));
  return {
    ...recordOf({ ...latest, ...pick(form, changed as (keyof EntryForm)[]) }, told),
    images,
    photosBefore: mine.pendingSave.photosBefore,
  };
}

/** "DD/MM/YYYY HH:mm" or "DD/MM/YYYY" as a moment. */
const moment = (text: string | null) =>
  (parseDate(text, TIME) ?? parseDate(text, 'DD/MM/YYYY'))?.valueOf() ?? null;

const inviteText = (invites: CalendarInvitee[]) =>
  invites.map(({ userID, hoTen, tenChucVu }) => `${userID},${hoTen} - ${tenChucVu}`).join('|');

/** The fields of an entry that a save changes. */
export const savedFields = (saved: CalendarSaveRecord): Partial<CalendarEntry> => ({
  tieuDe: saved.tenViec,
  tenCongViec: saved.tenViec,
  diaDiem: saved.diaChi,
  thoiGianBatDau: moment(saved.batDau),
  thoiGianKetThuc: moment(saved.ketThuc),
  lapLai: saved.lapLai,
  ketThucLapLai: moment(saved.ketThucLapLai),
  thongBao1: moment(saved.thongBao1),
  thongBao2: moment(saved.thongBao2),
  ...(saved.invites && { invites: inviteText(saved.invites) }),
});

const MINUTES = [0, 5, 10, 15, 30, 60, 120, 24 * 60];

function reminderText(minutes: number): string {
  // Zero comes first because it is also divisible by a day and would read as 0 days. Days come
  // before hours for the same reason: 1440 would otherwise read as 24 hours. Then 120 gives 2
  // hours, while 90 stays in minutes.
  if (!minutes) return 'Khi bắt đầu';
  if (minutes % (24 * 60) === 0) return `Trước ${minutes / (24 * 60)} ngày`;
  return minutes % 60 ? `Trước ${minutes} phút` : `Trước ${minutes / 60} giờ`;
}

/** The reminders to choose from, among them one that was set elsewhere. */
export const remindersWith = (present: number | undefined) => [
  { minutes: undefined, text: 'Không nhắc' },
  ...[...new Set([...MINUTES, present ?? 0])]
    .sort((a, b) => a - b)
    .map(minutes => ({ minutes, text: reminderText(minutes) })),
];

export const repeats = ['Không lặp lại', 'Hằng ngày', 'Hằng tuần', 'Hằng tháng', 'Hằng năm'];

/**
 * Without a start the text is empty, even if there is an end; a missing end is left off.
 */
export const bookedText = ({ thoiGian_BatDau: from, thoiGian_KetThuc: to }: BookingRoomItem) =>
  from == null
    ? ''
    : formatDate(from, 'DD/MM HH:mm') + (to == null ? '' : ` - ${formatDate(to, 'DD/MM HH:mm')}`);
