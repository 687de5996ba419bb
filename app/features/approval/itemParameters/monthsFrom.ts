import type { Day } from '@/utils/dates';

/**
 * Returns the same day in another month. If that month is too short, the day runs over into the next: 31 May
 * minus one month is 1 May.
 */
export const monthsFrom = (day: Day, months: number): Day =>
  day
    .startOf('month')
    .add(months, 'month')
    .add(day.date() - 1, 'day');
