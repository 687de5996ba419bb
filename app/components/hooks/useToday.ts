import { useState } from 'react';

import dayjs, { sameDay } from '@/utils/dates';

import { useMinuteTick } from './useMinuteTick';

/** The present day, for what always shows it. A day that the user can choose, or work on, is `useDay`. */
export function useToday() {
  useMinuteTick();
  const [today, setToday] = useState(() => dayjs());
  if (!sameDay(today, dayjs())) setToday(dayjs());
  return today;
}
