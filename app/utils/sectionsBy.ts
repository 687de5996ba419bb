import { asList, asText, type MaybeList } from './common';

export type Section<T> = { key: string; title: string; data: T[] };

type Label = string | number | null | undefined;

/** One section for each key, in order of first appearance, also when its rows lie apart. */
export function sectionsBy<T>(
  rows: MaybeList<T>,
  keyOf: (row: T) => Label,
  titleOf: (row: T) => Label = keyOf,
): Section<T>[] {
  const sections = new Map<string, Section<T>>();
  for (const row of asList(rows)) {
    const key = asText(keyOf(row));
    const section = sections.get(key);
    if (section) section.data.push(row);
    else sections.set(key, { key, title: asText(titleOf(row)), data: [row] });
  }
  return [...sections.values()];
}
