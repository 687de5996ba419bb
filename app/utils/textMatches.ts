import { normalizeSearchText } from './normalizeSearchText';

/** Finds the search text whatever tones and case either side carries; a blank search matches all. */
export function textMatches(text: string | null | undefined, search: string | null | undefined): boolean {
  const sought = normalizeSearchText(search).trim();
  return sought === '' || normalizeSearchText(text).includes(sought);
}
