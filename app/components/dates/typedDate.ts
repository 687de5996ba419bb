import { type Day, parseDate } from '@/utils/dates';

/**
 * Text of a date field after a keystroke. As keyboards for numbers have no "/", one is inserted before the digit
 * that follows a full day or month. What is corrected further ahead stays as it was typed.
 */
export function typedDate(before: string, text: string): string {
  const added = text.startsWith(before) ? text.slice(before.length) : '';
  const isFull = /^(\d+\D+)?\d\d$/.test(before);
  return isFull && /^\d$/.test(added) ? `${before}/${added}` : text;
}

/** Earliest year: nobody who works here was born before it. */
const FIRST_YEAR = 1900;

/** Returns the typed day, with or without separators; undefined while it is incomplete. */
export function readTypedDate(text: string): Day | undefined {
  const [, day = '', month = '', year = ''] =
    /^\s*(\d\d?)\D+(\d\d?)\D+(\d{4})\s*$/.exec(text) ?? /^(\d\d)(\d\d)(\d{4})$/.exec(text) ?? [];
  if (Number(year) < FIRST_YEAR) return undefined;
  return parseDate(`${day.padStart(2, '0')}/${month.padStart(2, '0')}/${year}`, 'DD/MM/YYYY');
}
