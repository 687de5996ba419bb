import { asText } from './common';

const markedLetters = {
  a: 'àáạảãâầấậẩẫăằắặẳẵ',
  e: 'èéẹẻẽêềếệểễ',
  i: 'ìíịỉĩ',
  o: 'òóọỏõôồốộổỗơờớợởỡ',
  u: 'ùúụủũưừứựửữ',
  y: 'ỳýỵỷỹ',
  d: 'đ',
};

const baseLetters = new Map(
  Object.entries(markedLetters).flatMap(([base, marked]) =>
    [...marked].map(letter => [letter, base] as const),
  ),
);

/** Lower-cased, with the base letter in place of every precomposed Vietnamese one. */
export const foldLetters = (text: string): string =>
  text.toLowerCase().replace(/[à-ỹ]/g, letter => baseLetters.get(letter) ?? letter);

/** Search key, in lower case. Some keyboards type marks as characters of their own, so they are joined first. */
export const normalizeSearchText = (text?: string | null): string =>
  foldLetters(asText(text).normalize('NFC'));

/** Finds the search text whatever tones and case either side carries; a blank search matches all. */
export function textMatches(text: string | null | undefined, search: string | null | undefined): boolean {
  const sought = normalizeSearchText(search).trim();
  return sought === '' || normalizeSearchText(text).includes(sought);
}

/** Tones, breves, horns and the lone circumflex, where a text writes them as characters of their own. */
const looseMarks = /[\u0300\u0301\u0303\u0306\u0309\u031b\u0323\u02c6]/g;

/** Search key without tone and vowel marks. A loose circumflex (U+0302) stays. */
export function foldDiacritics(text: string, upper = false): string {
  const folded = foldLetters(text).replace(looseMarks, '');
  return upper ? folded.toUpperCase() : folded;
}

/** Plain lower-case text without punctuation; what is no text comes back as it is. */
export function removeVietnameseTones(value: string): string;
export function removeVietnameseTones<T>(value: T): T;
export function removeVietnameseTones(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  return foldLetters(value)
    .replace(/[!@%^*()+=<>?/,.:;'"&#[\]~$_]/g, '')
    .replace(/--+/g, ' ')
    .replace(/^-|-$/g, ' ');
}

/** Finds every word of the search, in any order, whatever tones, case and punctuation either side carries. */
export function hasWords(text: string | null | undefined, search: string | null | undefined): boolean {
  const [known, sought] = [text, search].map(side => removeVietnameseTones(asText(side).normalize('NFC')));
  return sought.split(/\s+/).every(word => known.includes(word));
}
