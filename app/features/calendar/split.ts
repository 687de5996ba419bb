/*
 * Turns stored rows into the pieces a calendar shows and groups these by person.
 * `groupCalendarByPerson` sends each row that has a person through `splitCalendarEntry`, which
 * gives no, one or several copies with their shown start and end, and then parts the copies at the
 * filter's `to`. Repeated entries get their times from `occurrences`, longer ones are cut into
 * days. The rows themselves are not changed.
 */
import dayjs, { type Day, parseDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { type CalendarEntry, type CalendarFilter, type CalendarPerson, TODO } from './types';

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

/** When an entry takes place that repeats, also before the listed period. */
function occurrences({ ketThucLapLai }: CalendarEntry, unit: Unit, first: Day, to2: Day): Day[] {
  // The bound is exclusive and lies at the start of a day: with `to2` on 03/01/2027, a daily entry
  // is last repeated on 02/01/2027. Without `ketThucLapLai` only `to2` ends the series.
  const stop = Math.min(ketThucLapLai ?? Infinity, to2.startOf('day').valueOf());
  if (first.startOf('day').valueOf() >= stop) return [];
  const starts = [first];
  for (let count = 1; ; count++) {
    // Counted from the first time, not from the one before: monthly from 31/01 gives 28/02 and
    // then 31/03, where step by step it would stay at the 28th.
    const start = first.add(count, unit);
    // Written as a negation so that an invalid date, which compares false with everything, ends
    // the loop too.
    if (!(start.valueOf() < stop)) return starts;
    // Daily repeats leave out Sundays, unless the first time is itself a Sunday.
    if (unit !== 'day' || !isSunday(start) || isSunday(first)) starts.push(start);
  }
}

/** An entry as it is shown: once for each of its days, or for each time it is repeated. */
export function splitCalendarEntry(row: CalendarEntry, from: Day, to2: Day): CalendarEntry[] {
  // Rows without a positive ID pass unchanged, without a look at the period.
  if (!row.id || row.id < 0) return [row];
  // `null` gives an invalid date, so a row without a start is dropped below; `undefined` would
  // mean the present moment.
  const start = dayjs(row.thoiGianBatDau ?? null);
  if (!start.isValid()) return [];
  const end = row.thoiGianKetThuc == null ? null : dayjs(row.thoiGianKetThuc);
  const firstDay = start.startOf('day');
  const span = end ? end.startOf('day').diff(firstDay, 'day') : 0;
  const isListed = (day: Day) => !day.isBefore(from, 'day') && !day.isAfter(to2, 'day');

  const isTodo = row.loai === TODO;
  const afterWork = (time: Day) => time.add(row.thoiGianLam1Ngay ?? 0, 'minute');
  if (!isTodo && row.loai) return [];
  if (!end || span <= 0) {
    if (isTodo) return [shown(row, start, afterWork(start))];
    const unit = units[row.lapLai ?? 0];
    if (!unit) return isListed(start) ? [shown(row, start, end)] : [];
    return occurrences(row, unit, start, to2).map(time => shown(row, time, end && time.add(end.diff(start))));
  }

  const days = Array.from({ length: span + 1 }, (_, place) => firstDay.add(place, 'day')).filter(
    (day, place) => !isTodo || !isSunday(day) || place === 0 || place === span,
  );
  const hoursOn = (day: Day, place: number): [Day, Day] => {
    const begin = place === 0 ? start : morning(day);
    const isLast = place === days.length - 1;
    if (!isTodo) return [begin, isLast ? end : evening(day)];
    const done = afterWork(begin);
    return [begin, isLast && end.isBefore(done) ? end : done];
  };
  // Days are numbered before the period is applied, so the third of five stays "3/5" even if the
  // first two lie before `from`.
  return days.flatMap((day, place) =>
    isListed(day) ? [shown(row, ...hoursOn(day, place), `(Ngày ${place + 1}/${days.length})`)] : [],
  );
}

export const titleOf = ({ hoTen, tenChucVu }: CalendarPerson) => phrase`${hoTen} - ${tenChucVu}`;

/** The days of a filter, whose dates are texts. */
export const dayOf = (text: string | undefined) => parseDate(text, 'DD/MM/YYYY') ?? dayjs().startOf('day');

/** By person, in order of first appearance: what is shown in the filter's period, and what in the one after it. */
export function groupCalendarByPerson(
  rows: readonly CalendarEntry[] | null | undefined,
  filter: CalendarFilter,
) {
  const [from, to, to2] = [filter.from, filter.to, filter.to2].map(dayOf);
  const people = new Map<number, { person: CalendarPerson; pieces: CalendarEntry[] }>();
  for (const row of rows ?? []) {
    const person = row.userThucHien;
    if (!person) continue;
    const held = people.get(person.userID) ?? { person, pieces: [] };
    // Set before the row is split, so a person whose rows give no pieces is still listed, with two
    // empty lists.
    people.set(person.userID, held);
    held.pieces.push(...splitCalendarEntry(row, from, to2));
  }
  return [...people.values()].map(({ person, pieces }) => {
    const isLater = ({ thoiGianBatDau_HienThi: start }: CalendarEntry) =>
      start != null && dayjs(start).isAfter(to, 'day');
    return {
      title: titleOf(person),
      data: [[pieces.filter(piece => !isLater(piece)), pieces.filter(isLater)] as const],
    };
  });
}
