import type { Day } from '@/utils/dates';

/** The same day of another month. One that month lacks runs over into the next: 31 May less a month is 1 May. */
export const monthsFrom = (day: Day, months: number): Day =>
  day
    .startOf('month')
    .add(months, 'month')
    .add(day.date() - 1, 'day');
