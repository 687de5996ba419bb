import { asList, type Told } from '@/utils/common';
import { textMatches } from '@/utils/textMatches';

export type CheckSelected<T> = (selected: T[], entry: T) => boolean;

/** What is chosen after a tap. Tapping a chosen entry takes it back. */
export function selectionAfterTap<T>(
  selected: T[],
  entry: T,
  checkSelected: CheckSelected<T>,
  multiple: boolean,
): T[] {
  if (!checkSelected(selected, entry)) return multiple ? [...selected, entry] : [entry];
  return multiple ? selected.filter(held => !checkSelected([held], entry)) : [];
}

export interface Row<T> {
  entry: T;
  text: string;
  /** Among all entries, whatever the search hides. */
  place: number;
}

export const rowsMatching = <T>(
  items: Told<T>,
  textOf: (entry: T, index: number) => string,
  search: string,
): Row<T>[] =>
  asList(items)
    .map((entry, place) => ({ entry, text: textOf(entry, place), place }))
    .filter(({ text }) => textMatches(text, search));
