import dayjs, { type Day } from '@/utils/dates';

interface Period {
  from: Day;
  to: Day;
}

/**
 * The period of a list, extended to today. Call it when a record is added: the list may have been opened before
 * midnight, and the user will look for the new record in it.
 */
export const upToToday = (period: Period): Period =>
  period.to.isBefore(dayjs(), 'day') ? { ...period, to: dayjs() } : period;
