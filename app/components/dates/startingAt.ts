import type { Day } from '@/utils/dates';

interface Times {
  start: Day;
  end: Day;
}

/**
 * Moves a meeting to a new start. If only the day changes, the meeting keeps its length; if the time changes,
 * it lasts an hour.
 */
export function startingAt({ start: before, end }: Times, start: Day): Times {
  const minutes = end.diff(before, 'minute');
  const isSameTime = start.format('HH:mm') === before.format('HH:mm');
  return { start, end: start.add(isSameTime && minutes >= 0 ? minutes : 60, 'minute') };
}
