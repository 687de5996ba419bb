import { useEffect, useEffectEvent } from 'react';

import type { Day } from '@/utils/dates';

import { useDay } from './useDay';

/** For a form that begins with today: told of each new day, as it may stay open over midnight. */
export function useNewDay(begin: (today: Day) => void) {
  const [today] = useDay();
  const beginAnew = useEffectEvent(begin);
  useEffect(() => beginAnew(today), [today]);
}
