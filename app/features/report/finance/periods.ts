import type { Period } from '@/components/dates/PeriodSheet';
import { usePeriod, written } from '@/components/reports/periods';
import dayjs, { type Day } from '@/utils/dates';

export const wholeMonth = (month: Day): Period => ({
  from: month.startOf('month'),
  to: month.endOf('month'),
});

/** The days of a month, of the running one those until today. */
export function monthSoFar(month = dayjs(), today = dayjs()): Period {
  const { from, to } = wholeMonth(month);
  return { from, to: to.isAfter(today) ? today : to };
}

/** Initial periods of the reports. */
export const firstDays = {
  thisMonth: (today = dayjs()) => wholeMonth(today),
  monthSoFar: (today = dayjs()) => monthSoFar(today, today),
  twoMonths: (today = dayjs()) => ({
    ...wholeMonth(today),
    from: today.subtract(1, 'month').startOf('month'),
  }),
  sinceYesterday: (today = dayjs()) => ({ from: today.subtract(1, 'day'), to: today }),
};

/** Field for the date of a report that shows a state, such as a balance. */
export function useUntilDay() {
  const [day, field] = usePeriod('day', { label: 'Đến ngày' });
  return [{ denNgay: written(day) }, field] as const;
}
