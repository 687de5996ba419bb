/*
 * Asks for the data of one day and hands the reply to its child function, below the field where
 * the day is chosen.
 */
import type { ReactNode } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { type FetchAction, type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { Strings } from '@/i18n';
import { formatDate, sameDay } from '@/utils/dates';

interface Props<R> {
  ask: (ngay: string) => FetchAction<R>;
  children: (reply: FetchResult<R>) => ReactNode;
}

/** The receipts or bills of a day, which is chosen above them: today at first. */
export function OfDay<R>({ ask, children }: Props<R>) {
  const [day, setDay] = useDay();
  const reply = useFetch(ask(formatDate(day, 'DD/MM/YYYY')));
  // Choosing the shown day again would leave the request as it is, so this reloads it instead;
  // another day changes the argument of `ask`.
  return (
    <>
      <PeriodField
        required
        kind="day"
        label={Strings.screens.cotton.date}
        value={day}
        onChange={next => (sameDay(next, day) ? reply.reload() : setDay(next))}
      />
      {children(reply)}
    </>
  );
}
