import { mergeBaseOf, rebaseRecord } from '@/utils/merge';

export const MONTHS = Array.from({ length: 12 }, (_, index) => index + 1);

/** Which months of a year are approved, each for itself. */
export type Ticks = Record<number, boolean>;

export const ticksOf = (months: readonly number[]): Ticks =>
  Object.fromEntries(MONTHS.map(month => [month, months.includes(month)]));

/** Returns all approved months, as they are saved together. Colleagues' changes are merged in. */
export function monthsOnNewest(own: Ticks, known: readonly Ticks[], approved: readonly number[]) {
  const newest = ticksOf(approved);
  const ticks = rebaseRecord(own, mergeBaseOf(own, known, newest), newest);
  return MONTHS.filter(month => ticks[month]);
}
