import type { Day } from '@/utils/dates';

import { PeriodField } from '../dates/PeriodField';
import type { Bounds, Period } from '../dates/PeriodSheet';
import { useDay } from '../hooks/useDay';
import { useTodayDefaults } from '../hooks/useTodayDefaults';

/** Date format of the back end. */
export const written = (day: Day) => day.format('DD/MM/YYYY');

/** Returns the period of a report as query parameters, and the field that changes it. */
export function useRange(first: () => Period) {
  const [days, setDays] = useTodayDefaults(first);
  return [
    { tuNgay: written(days.from), denNgay: written(days.to) },
    <PeriodField required kind="range" label="Thời gian" value={days} onChange={setDays} />,
  ] as const;
}

const kinds = { day: 'Ngày', month: 'Tháng', year: 'Năm' };

/** The day, month or year of a report, at first the one that is now, and the field that changes it. */
export function usePeriod(kind: keyof typeof kinds, bounds: Bounds & { label?: string } = {}) {
  const [value, setValue] = useDay();
  return [
    value,
    <PeriodField required kind={kind} label={kinds[kind]} value={value} onChange={setValue} {...bounds} />,
  ] as const;
}
