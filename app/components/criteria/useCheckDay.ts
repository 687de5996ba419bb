import { useState } from 'react';

import dayjs from '@/utils/dates';

import { dayOfUnfinished } from './useCriteriaForm';

const today = () => dayjs().format('YYYY-MM-DD');

/**
 * Day of a check, "YYYY-MM-DD", and the `renew` of its `useCriteriaForm`. A new check is for today, an unfinished one
 * for the day on which it was begun.
 */
export function useCheckDay(kind: string, subject: readonly unknown[], given: string | undefined) {
  const [day, setDay] = useState(() => given ?? dayOfUnfinished(kind, subject) ?? today());
  return [day, given ? undefined : () => setDay(today())] as const;
}
