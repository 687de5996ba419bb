import dayjs, { type Day, parseDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { type CalendarEntry, type CalendarPerson, TODO } from './types';

/** The working day: an entry of several days is shown within it. */
export const morning = (day: Day) => day.startOf('day').hour(7).minute(30);
export const evening = (day: Day) => day.startOf('day').hour(17).minute(30);

const isSunday = (day: Day) => day.day() === 0;

/** By `lapLai`. */
const units = [undefined, 'day', 'week', 'month', 'year'] as const;
type Unit = NonNullable<(typeof units)[number]>;

const shown = (row: CalendarEntry, start: Day, end: Day | null, note?: string): CalendarEntry => ({
  ...row,
  ...(note !== undefined && { note, tieuDe: String(row.tieuDe ?? '') }),
  thoiGianBatDau_HienThi: start.valueOf(),
  thoiGianKetThuc_HienThi: end && end.valueOf(),
});

interface Times {
  start: Day;
  end: Day | null;
}

/** Start times of a repeated entry: all of them, or those from shortly before `since`. */
function occurrences({ ketThucLapLai }: CalendarEntry, unit: Unit, first: Day, to2: Day, since?: Day): Day[] {
  const stop = Math.min(ketThucLapLai ?? Infinity, to2.startOf('day').valueOf());
  const starts: Day[] = [];
  // Starts one repetition earlier, as that one may last until `since`.
  for (let count = since ? Math.max(since.diff(first, unit) - 1, 0) : 0; ; count++) {
    const start = first.add(count, unit);
    if (!((count ? start : first.startOf('day')).valueOf() < stop)) return starts;
    if (unit !== 'day' || !isSunday(start) || isSunday(first)) starts.push(start);
  }
}

/**
 * Splits an entry into one item per day, shown within the working day. If it starts after working hours or ends
 * before them, its real times are shown instead.
 */
function daysOf(row: CalendarEntry, { start, end }: Times, isListed: (day: Day) => boolean): CalendarEntry[] {
  const isTodo = row.loai === TODO;
  const done = (begin: Day) => begin.add(row.thoiGianLam1Ngay ?? 0, 'minute');
  const firstDay = start.startOf('day');
  // What ends at midnight doesn't reach into the next day.
  const lastDay = end?.isAfter(start) ? end.subtract(1, 'millisecond').startOf('day') : firstDay;
  const span = lastDay.diff(firstDay, 'day');
  if (!end || span <= 0) {
    if (isTodo) return [shown(row, start, done(start))];
    return isListed(start) ? [shown(row, start, end)] : [];
  }

  const beginsLate = !start.isBefore(evening(start));
  const endsEarly = !end.isAfter(morning(lastDay));
  const untilMidnight = beginsLate || (endsEarly && span === 1);
  // A to-do isn't worked on at night.
  const fromMidnight = endsEarly || (beginsLate && span === 1 && !isTodo);
  const days = Array.from({ length: span + 1 }, (_, index) => firstDay.add(index, 'day')).filter(
    (day, index) => !isTodo || !isSunday(day) || index === 0 || index === span,
  );
  const hoursOn = (day: Day): [Day, Day] => {
    const [isFirst, isLast] = [day === days[0], day === days.at(-1)];
    const begin = isFirst ? start : isLast && fromMidnight ? day : morning(day);
    const leave = isFirst && untilMidnight ? day.add(1, 'day') : evening(day);
    if (!isTodo) return [begin, isLast ? end : leave];
    return [begin, isLast && end.isBefore(done(begin)) ? end : done(begin)];
  };
  return days.flatMap((day, index) =>
    isListed(day) ? [shown(row, ...hoursOn(day), `(Ngày ${index + 1}/${days.length})`)] : [],
  );
}

/**
 * Splits an entry into what the calendar shows: one item for each of its days, and for each repetition. As
 * there can be a thousand repetitions, `since` skips the earlier ones.
 */
export function splitCalendarEntry(row: CalendarEntry, from: Day, to2: Day, since?: Day): CalendarEntry[] {
  if (!row.id || row.id < 0) return [row];
  const start = dayjs(row.thoiGianBatDau ?? null);
  if (!start.isValid() || (row.loai && row.loai !== TODO)) return [];
  const end = row.thoiGianKetThuc == null ? null : dayjs(row.thoiGianKetThuc);
  const isListed = (day: Day) => !day.isBefore(from, 'day') && !day.isAfter(to2, 'day');
  const unit = row.loai === TODO ? undefined : units[row.lapLai ?? 0];
  // If an entry lasts longer than its interval, its repetitions would overlap, so it is shown only once.
  if (!unit || end?.isAfter(start.add(1, unit))) return daysOf(row, { start, end }, isListed);
  const length = end?.diff(start);
  return occurrences(row, unit, start, to2, since).flatMap(time =>
    daysOf(row, { start: time, end: length === undefined ? null : time.add(length) }, () => true),
  );
}

export const titleOf = ({ hoTen, tenChucVu }: CalendarPerson) => phrase`${hoTen} - ${tenChucVu}`;

/** The days of a filter, whose dates are texts. */
export const dayOf = (text: string | undefined) => parseDate(text, 'DD/MM/YYYY') ?? dayjs().startOf('day');
