import { useState } from 'react';

import dayjs, { sameDay } from '@/utils/dates';

import { useMinuteTick } from './useMinuteTick';

/** Today's date, which changes at midnight. For a day that the user can choose or work on, use `useDay`. */
export function useToday() {
  useMinuteTick();
  const [today, setToday] = useState(() => dayjs());
  if (!sameDay(today, dayjs())) setToday(dayjs());
  return today;
}
