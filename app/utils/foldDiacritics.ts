import { foldLetters } from './vietnamese';

/** Tones, breves, horns and the lone circumflex, where a text writes them as characters of their own. */
const looseMarks = /[\u0300\u0301\u0303\u0306\u0309\u031b\u0323\u02c6]/g;

/** Search key without tone and vowel marks. A loose circumflex (U+0302) stays. */
export function foldDiacritics(text: string, upper = false): string {
  const folded = foldLetters(text).replace(looseMarks, '');
  return upper ? folded.toUpperCase() : folded;
}
