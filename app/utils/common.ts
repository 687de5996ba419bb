/** A value as it is shown: nothing for one that is missing. */
export const asText = (value: unknown): string => (value == null || Number.isNaN(value) ? '' : String(value));

/** A list that may not be there, such as one of a reply that hasn't come yet. */
export type MaybeList<T> = readonly T[] | null | undefined;

const nothing: readonly never[] = [];
export const asList = <T>(list: MaybeList<T>): readonly T[] => (Array.isArray(list) ? list : nothing);

/** The list without the entry, or with it where it wasn't there. */
export const toggled = <T>(list: readonly T[], entry: T): T[] =>
  list.includes(entry) ? list.filter(other => other !== entry) : [...list, entry];

/** Nothing, blanks only, or an empty list; 0 and false are values. */
export const isNullOrEmpty = (value: unknown): value is null | undefined | '' =>
  value == null || String(value).trim() === '';

/** One blank for a missing text, so that a line of text keeps its height. */
export const convertNullToText = (text?: string | null): string => (isNullOrEmpty(text) ? ' ' : String(text));

export function isEqual_OBJECT(a: unknown, b: unknown): boolean {
  if (Object.is(a, b) || a === b) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  if (a instanceof Date && b instanceof Date) return Object.is(a.getTime(), b.getTime());
  if (Object.getPrototypeOf(a) !== Object.getPrototypeOf(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every(key => key in b && isEqual_OBJECT(a[key as keyof typeof a], b[key as keyof typeof b]))
  );
}
