import dayjs, { parseDate } from './dates';
import { changedFields, pick } from './merge';

const timeOf = (value: unknown) =>
  (typeof value === 'string'
    ? parseDate(value, 'DD/MM/YYYY')
    : dayjs.isDayjs(value)
      ? value
      : undefined
  )?.valueOf() ?? NaN;

/**
 * A choice that began with the day it was made on, on a later one: all that wasn't chosen goes on, unless a time would then
 * begin after its chosen end.
 */
export function goneOn<F extends object>(value: F, first: F, next: F): F {
  const chosen = changedFields(value, first);
  const isTurned = (field: keyof F) =>
    chosen.some(other => {
      const end = timeOf(value[other]);
      return timeOf(value[field]) <= end && timeOf(next[field]) > end;
    });
  const stays = (Object.keys(next) as (keyof F)[]).filter(field => chosen.includes(field) || isTurned(field));
  return { ...next, ...pick(value, stays) };
}
