import { useState } from 'react';

import dayjs from '@/utils/dates';

import { dayOfUnfinished } from './useCriteriaForm';

/** Fields of a `CriteriaForm` that tell whether a new check has any input. */
interface Sheet {
  id: number | undefined;
  dataSource: { data: unknown };
  isChanged: boolean;
  unconfirmed?: unknown;
}

/**
 * Day of a check, "YYYY-MM-DD". A new check is for today, an unfinished one for the day on which it was begun.
 * `follow` has to be called with the sheet: once its input is discarded, the next check in it is for today.
 */
export function useCheckDay(kind: string, subject: readonly unknown[], given: string | undefined) {
  const today = dayjs().format('YYYY-MM-DD');
  const [day, setDay] = useState(() => given ?? dayOfUnfinished(kind, subject) ?? today);
  const follow = ({ id, dataSource, isChanged, unconfirmed }: Sheet) => {
    // Until the criteria are loaded, nobody knows whether there is any input.
    const isBlank = id === undefined && dataSource.data !== undefined && !isChanged && !unconfirmed;
    if (!given && isBlank && day !== today) setDay(today);
  };
  return { day, follow };
}
