import { asList, type MaybeList } from '@/utils/common';
import { normalizeSearchText } from '@/utils/vietnamese';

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
  /** Index among all entries, including those that the search hides. */
  index: number;
}

/**
 * Returns a function that prepares texts for comparison with a search, and caches them: doing that with
 * thousands of texts for each letter would be slow.
 */
export function foldsOnce() {
  const folded = new Map<string, string>();
  return (text: string) => {
    const known = folded.get(text) ?? normalizeSearchText(text);
    folded.set(text, known);
    return known;
  };
}

export function rowsMatching<T>(
  items: MaybeList<T>,
  textOf: (entry: T, index: number) => string,
  search: string,
  {
    fold = normalizeSearchText,
    byWords = false,
  }: { fold?: (text: string) => string; byWords?: boolean } = {},
): Row<T>[] {
  const sought = normalizeSearchText(search).trim();
  const parts = byWords ? sought.split(/\s+/) : [sought];
  return asList(items)
    .map((entry, index) => ({ entry, text: textOf(entry, index), index }))
    .filter(({ text }) => parts.every(part => fold(text).includes(part)));
}
