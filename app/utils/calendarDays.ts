import dayjs from './dates';

/** Days are "YYYY-MM-DD" texts, whose order is that of the days. */
export type DayRange = readonly string[];

/** The weeks of a month ("YYYY-MM") from Monday on; places outside it are empty texts. */
export function monthWeeks(month: string): string[][] {
  const first = dayjs(month).startOf('month');
  const length = first.daysInMonth();
  const before = (first.day() + 6) % 7;
  const dayAt = (index: number) => {
    const day = index - before + 1;
    return day < 1 || day > length ? '' : first.format('YYYY-MM-') + String(day).padStart(2, '0');
  };
  return Array.from({ length: Math.ceil((before + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => dayAt(week * 7 + weekday)),
  );
}

/** The days of its week, from Monday on. */
export function daysOfWeek(day: string): string[] {
  const monday = dayjs(day).startOf('isoWeek');
  return Array.from({ length: 7 }, (_, weekday) => monday.add(weekday, 'day').format('YYYY-MM-DD'));
}

/** The range after a tap: first its start, then its end. A day before the start begins anew. */
export const rangeAfterTap = ([from, to]: DayRange, day: string): DayRange =>
  from && !to && day >= from ? [from, day] : [day];
