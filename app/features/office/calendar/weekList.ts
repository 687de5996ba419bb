import dayjs from '@/utils/dates';

import { dayOf, splitCalendarEntry, titleOf } from './split';
import type { CalendarEntry, CalendarPerson, CalendarPersonGroup, Period } from './types';

type Groups = readonly CalendarPersonGroup[];

const DAY = 24 * 3_600_000;

/** The whole entry, of which a list holds a piece for each day. */
const whole = (piece: CalendarEntry): CalendarEntry => ({
  ...piece,
  thoiGianBatDau_HienThi: undefined,
  thoiGianKetThuc_HienThi: undefined,
  note: undefined,
  ngay: undefined,
});

/** An entry as it is shown on the days of the period. */
export function shownIn(period: Period, entry: CalendarEntry): CalendarEntry[] {
  const [from, to] = [dayOf(period.from), dayOf(period.to).add(1, 'day')];
  const { id, localID, ketThucLapLai } = entry;
  const isSplit = entry.thoiGianBatDau_HienThi != null || entry.ngay != null;
  const pieces = isSplit
    ? [entry]
    : splitCalendarEntry(
        // `splitCalendarEntry` excludes the last day of repetition, and doesn't split entries without an ID.
        { ...entry, id: id ?? localID ?? null, ketThucLapLai: ketThucLapLai && ketThucLapLai + DAY },
        from,
        to,
        from,
      ).map(piece => ({ ...piece, id, ketThucLapLai }));
  return pieces.filter(({ thoiGianBatDau_HienThi: start, ngay }) => {
    const moment = dayjs(start ?? ngay ?? null);
    return !moment.isBefore(from) && moment.isBefore(to);
  });
}

const groupOf = (person: CalendarPerson, calendars: CalendarEntry[]): CalendarPersonGroup => ({
  ...person,
  title: titleOf(person),
  calendars,
});

/** What the week list shows of the server's rows: a group for each person, also for one without entries. */
export function weekList(rows: readonly CalendarEntry[], period: Period): CalendarPersonGroup[] {
  const groups = new Map<number, CalendarPersonGroup>();
  for (const row of rows) {
    const person = row.userThucHien;
    if (!person) continue;
    const group = groups.get(person.userID) ?? groupOf(person, []);
    groups.set(person.userID, group);
    group.calendars.push(...shownIn(period, row));
  }
  return [...groups.values()];
}

type EntryKey = Pick<CalendarEntry, 'id' | 'localID'>;

/** Compares `localID` if an entry isn't on the server yet. */
export const isSameEntry = (a: EntryKey, b: EntryKey) =>
  a.id && b.id ? a.id === b.id : a.localID != null && a.localID === b.localID;

/** The list with an entry as it is now, in place of what it was; a new one stands with the person it is for. */
export function withEntry(groups: Groups, entry: CalendarEntry, period: Period): CalendarPersonGroup[] {
  const isHeld = (held: CalendarEntry) => isSameEntry(held, entry);
  const person = entry.userThucHien!;
  const piecesFor = (userThucHien: CalendarPerson) => shownIn(period, { ...whole(entry), userThucHien });
  if (groups.some(group => group.calendars.some(isHeld))) {
    return groups.map(group => {
      const held = group.calendars.find(isHeld);
      if (!held) return group;
      const others = group.calendars.filter(other => !isHeld(other));
      return { ...group, calendars: [...others, ...piecesFor(held.userThucHien ?? person)] };
    });
  }
  if (!groups.some(({ userID }) => userID === person.userID)) {
    return [groupOf(person, piecesFor(person)), ...groups];
  }
  return groups.map(group =>
    group.userID === person.userID
      ? { ...group, calendars: [...group.calendars, ...piecesFor(person)] }
      : group,
  );
}

/** Whether a row is what was deleted, or belongs to it. */
export const isGoneWith = (gone: EntryKey, row: CalendarEntry) =>
  isSameEntry(row, gone) || Boolean(gone.id && row.parent === gone.id);

/** The list without an entry or to-do, and what belongs to it. */
export const withoutEntry = (groups: Groups, gone: EntryKey): CalendarPersonGroup[] =>
  groups.map(group => {
    const calendars = group.calendars.filter(held => !isGoneWith(gone, held));
    return calendars.length === group.calendars.length ? group : { ...group, calendars };
  });
