import dayjs, { parseDate } from './dates';
import { pick } from './merge';

const timeOf = (value: unknown) =>
  (typeof value === 'string'
    ? parseDate(value, 'DD/MM/YYYY')
    : dayjs.isDayjs(value)
      ? value
      : undefined
  )?.valueOf() ?? NaN;

const DAY = 86_400_000;

/**
 * What began with the day it was made on, on a later one: all that wasn't `chosen` goes on to the `next`, unless a time would
 * then begin after its chosen end, or what ended within a day of its chosen start would last longer.
 */
export function rollForward<F extends object>(value: F, next: F, chosen: readonly (keyof F)[]): F {
  const isTorn = (field: keyof F) =>
    chosen.some(other => {
      const [set, now, then] = [value[other], value[field], next[field]].map(timeOf);
      return (now <= set && then > set) || (now >= set && now < set + DAY);
    });
  const stays = (Object.keys(next) as (keyof F)[]).filter(field => chosen.includes(field) || isTorn(field));
  return { ...next, ...pick(value, stays) };
}
