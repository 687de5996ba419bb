import dayjs, { type Day, formatDate, sameDay } from '@/utils/dates';

import { dayOf, evening, morning } from './split';
import type { CalendarEntry, HolidayItem, Period } from './types';

/** Holidays, and days on which they are hidden. */
export interface DayFacts {
  holidays: HolidayItem[];
  /** Days, "YYYY-MM-DD", on which no holiday is shown. */
  excluded: string[];
}

const ISO = 'YYYY-MM-DD';
const none: CalendarEntry[] = [];

export const isSunday = (day: Day) => day.day() === 0;

/** What stands beside a day's date. */
export function labelOf(day: Day, { holidays, excluded }: DayFacts): string {
  if (day.format('DD/MM') === '22/11') return 'Ngày thành lập QEL';
  const date = day.format(ISO);
  const holiday = !excluded.includes(date) && holidays.find(({ startDate }) => startDate === date)?.summary;
  return [isSunday(day) && 'Chủ nhật', holiday].filter(Boolean).join(' - ');
}

const startOf = ({ thoiGianBatDau_HienThi: start }: CalendarEntry) =>
  start == null ? 0 : dayjs(start).valueOf();

/**
 * Returns a function that gives the entries of a day, earliest first. Groups the list only once, as it may
 * cover a year.
 */
export function entriesByDay(entries: readonly CalendarEntry[]): (day: Day) => CalendarEntry[] {
  const days = new Map<string, CalendarEntry[]>();
  for (const entry of entries) {
    const { ngay, thoiGianBatDau_HienThi: start } = entry;
    for (const day of new Set([ngay, formatDate(start, ISO)])) {
      if (!day) continue;
      if (!days.has(day)) days.set(day, []);
      days.get(day)!.push(entry);
    }
  }
  for (const held of days.values()) held.sort((a, b) => startOf(a) - startOf(b));
  return day => days.get(day.format(ISO)) ?? none;
}

/** "1h30'"; "N/A" without an end. */
export function formatDuration(start: number | string, end: number | string | null | undefined): string {
  if (end == null) return 'N/A';
  const minutes = dayjs(end).diff(start, 'minute', true);
  const hours = Math.floor(minutes / 60);
  const rest = minutes - hours * 60;
  return (hours > 0 ? `${hours}h` : '') + (minutes > 0 && rest > 0 ? `${rest}'` : '');
}

/** Start and length of an entry as a list shows them; nothing for what has no time. */
export function timeText(entry: CalendarEntry): string {
  const { thoiGianBatDau_HienThi: start, thoiGianKetThuc_HienThi, thoiGianKetThuc } = entry;
  if (start == null) return '';
  const end = thoiGianKetThuc_HienThi ?? thoiGianKetThuc;
  const length = end == null ? '' : formatDuration(start, end);
  return formatDate(start, 'HH:mm') + (length && `\n(${length})`);
}

/** Suggested start of an entry when the user presses a day; in the evening, the next morning instead of today. */
export function proposedStart(day: Day, now = dayjs()): Day {
  if (now.isBefore(evening(now))) return day.startOf('day').hour(now.hour()).minute(now.minute());
  return morning(sameDay(day, now) ? day.add(1, 'day') : day);
}

/** The Mondays of the weeks that a period touches. */
export function weekStarts({ from, to }: Period): Day[] {
  const [first, last] = [from, to].map(text => dayjs(text, 'DD/MM/YYYY').startOf('week'));
  return Array.from({ length: last.diff(first, 'week') + 1 }, (_, week) => first.add(week, 'week'));
}

/** Gives whether a day lies in the period. */
export function within(period: Period | null): (day: Day) => boolean {
  if (!period) return () => false;
  const [from, to] = [dayOf(period.from), dayOf(period.to)];
  return day => !day.isBefore(from, 'day') && !day.isAfter(to, 'day');
}

export const daysFrom = (first: Day, count: number): Day[] =>
  Array.from({ length: count }, (_, index) => first.add(index, 'day'));

/**
 * The days two by two: Monday, Wednesday and Friday always stand at the left, beside an empty place where their
 * neighbour is missing, and a Sunday has a row of its own.
 */
export function dayRows(days: Day[]): (Day | undefined)[][] {
  const rows: (Day | undefined)[][] = [];
  for (const day of days) {
    const standsRight = [2, 4, 6].includes(day.day());
    if (!standsRight) rows.push([day]);
    else if (rows.length) rows.at(-1)!.push(day);
    else rows.push([undefined, day]);
  }
  return rows;
}

type UserID = number | undefined;

/** Only what was made in the app can be opened, by those it concerns and by the calendar's keeper. */
export const canOpen = ({ source, userCreate, userThucHien }: CalendarEntry, userID: UserID) =>
  source === 'mobile' && (userID === 1 || [userCreate?.userID, userThucHien?.userID].includes(userID));

export const makerOf = ({ nguoiTao_ID, userCreate }: CalendarEntry) => nguoiTao_ID ?? userCreate?.userID;

/** Whoever has made an entry may change and delete it; the others look at it. */
export const canChange = (entry: CalendarEntry, userID: UserID) =>
  entry.source === 'mobile' && makerOf(entry) === userID;
