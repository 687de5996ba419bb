import { useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { usePersistedState } from '@/components/hooks/usePersistedState';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { useRange } from '@/components/reports/periods';
import dayjs from '@/utils/dates';

/** Branch of all reports, persisted on the phone; `none` is sent until a branch is chosen. */
export const useBranch = (none: string) =>
  usePersistedState('chiNhanh', { maCN: none, tenCN: 'Chọn chi nhánh' });

/** Period of a report. `first` and `last`: its initial limits in days from today, negative for the past. */
export const useDays = (first: number, last: number) =>
  useRange(() => ({ from: dayjs().add(first, 'day'), to: dayjs().add(last, 'day') }));

/** Year of a report, and the field to choose it; future years aren't offered. */
export function useYear(first?: number) {
  const [{ year }, setChoice] = useTodayDefaults(() => ({ year: dayjs(first && `${first}-01-01`) }));
  const field = (
    <PeriodField
      required
      kind="year"
      label="Năm"
      value={year}
      onChange={chosen => setChoice({ year: chosen })}
      min={dayjs('2023-01-01')}
      max="today"
    />
  );
  return [year.year(), field] as const;
}

/** Returns the last defined value, so that a filter keeps its options while the report is loading. */
export function useLast<T>(value: T | undefined) {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
