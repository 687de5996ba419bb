import { asText } from './common';
import { foldLetters } from './vietnamese';

/** Search key, in lower case. Some keyboards type marks as characters of their own, so they are joined first. */
export const normalizeSearchText = (text?: string | null): string =>
  foldLetters(asText(text).normalize('NFC'));
