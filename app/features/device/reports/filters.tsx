import { useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { useOfToday } from '@/components/hooks/useOfToday';
import { useStoredChoice } from '@/components/hooks/useStoredChoice';
import { useRange } from '@/components/reports/periods';
import dayjs from '@/utils/dates';

/** The branch that the reports are about, which the phone keeps for all of them; `none` is sent as long as there is none. */
export const useBranch = (none: string) =>
  useStoredChoice('chiNhanh', { maCN: none, tenCN: 'Chọn chi nhánh' });

/** The days of a report, at first from so many days after today to so many; before today they are below 0. */
export const useDays = (first: number, last: number) =>
  useRange(() => ({ from: dayjs().add(first, 'day'), to: dayjs().add(last, 'day') }));

/** The year of a report, none to come. */
export function useYear(first?: number) {
  const [{ year }, setChoice] = useOfToday(() => ({ year: dayjs(first && `${first}-01-01`) }));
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

/** What can be chosen stays while the report about another choice is still to come. */
export function useLast<T>(value: T | undefined) {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
