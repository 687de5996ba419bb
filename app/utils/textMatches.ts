import { normalizeSearchText } from './normalizeSearchText';

/** Finds the search text whatever tones and case either side carries; a blank search matches all. */
export const textMatches = (text: string | null | undefined, search: string | null | undefined): boolean =>
  normalizeSearchText(text).includes(normalizeSearchText(search).trim());
