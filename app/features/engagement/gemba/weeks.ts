import dayjs, { type DateLike, type Day } from '@/utils/dates';

/** Weeks begin on Monday, and belong with their number to the year in which most of their days lie. */
export interface GembaWeek {
  week: number;
  year: number;
  startWeek: Day;
}

/** Value of `week` in requests for a whole year. */
export const WHOLE_YEAR = 0;

export function weekOf(date: DateLike): GembaWeek {
  const startWeek = dayjs(date).startOf('isoWeek');
  return { week: startWeek.isoWeek(), year: startWeek.isoWeekYear(), startWeek };
}

const back = (count: number, from: Day) =>
  Array.from({ length: count }, (_, number) => weekOf(from.subtract(7 * number, 'day')));

/** The weeks of this year so far, newest first; at least ten, so in January some of last year's. */
export function weeksUntil(today: DateLike): GembaWeek[] {
  const { week, startWeek } = weekOf(today);
  return back(Math.max(week, 10), startWeek);
}

/** All weeks of a year that have begun, the last one first. */
export function weeksOf(year: number, today: DateLike): GembaWeek[] {
  const now = weekOf(today);
  // The 28th of December always lies in the last week.
  const last = year === now.year ? now : weekOf(`${year}-12-28`);
  return back(last.week, last.startWeek);
}
