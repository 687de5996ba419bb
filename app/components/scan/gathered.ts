import { asList, type MaybeList } from '@/utils/common';

/**
 * Adds the found rows to the list. Rows that are in it already stay where they are, as a label can be scanned
 * twice.
 */
export function gathered<T>(held: readonly T[], found: MaybeList<T>, idOf: (row: T) => unknown): T[] {
  const ids = new Set(held.map(idOf));
  return [...held, ...asList(found).filter(row => !ids.has(idOf(row)))];
}
