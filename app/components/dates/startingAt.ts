import type { Day } from '@/utils/dates';

interface Times {
  start: Day;
  end: Day;
}

/** A meeting that begins at another moment: on another day it lasts as long as before, from another time on an hour. */
export function startingAt({ start: before, end }: Times, start: Day): Times {
  const minutes = end.diff(before, 'minute');
  const isSameTime = start.format('HH:mm') === before.format('HH:mm');
  return { start, end: start.add(isSameTime && minutes >= 0 ? minutes : 60, 'minute') };
}
