import { foldLetters } from './vietnamese';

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
