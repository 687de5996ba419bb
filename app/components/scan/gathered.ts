import { asList, type MaybeList } from '@/utils/common';

/** The list with what a code stands for. Rows held already stay where they are: a label can be read twice. */
export function gathered<T>(held: readonly T[], found: MaybeList<T>, idOf: (row: T) => unknown): T[] {
  const ids = new Set(held.map(idOf));
  return [...held, ...asList(found).filter(row => !ids.has(idOf(row)))];
}
