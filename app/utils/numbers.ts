import { isNullOrEmpty } from './common';
import { groupThousands, toDecimals } from './rounding';

/** Numbers arrive as numbers or as numeric texts. */
export type Numeric = number | string | null | undefined;

/** The value as a number; undefined when it is missing or can't be written as one. */
export const asNumber = (value: Numeric): number | undefined =>
  value != null && Number.isFinite(Number(value)) ? Number(value) : undefined;

/** At most three decimals and no trailing zeros: 1234.5 gives "1,234.5". */
export function formatNumber(value: Numeric): string | 0 {
  const number = asNumber(value);
  return number === undefined ? 0 : groupThousands(toDecimals(number, 3).replace(/\.?0+$/, ''));
}

export function formatNumberWithoutDecimal(value: Numeric, fallback?: string | null): string {
  const number = asNumber(value);
  return number === undefined ? (fallback ?? '0') : groupThousands(toDecimals(number, 0));
}

/** A fixed count of decimals, nothing between thousands; a plain "0" for zero. */
export function formatNumberWithDecimal(value: Numeric, digits?: number | null): string {
  const number = asNumber(value);
  return number ? toDecimals(number, digits ?? 0) : '0';
}

/** A part of a total in percent; undefined where either is missing or the total is 0. */
export function percentOf(part: Numeric, total: Numeric): number | undefined {
  const share = (Number(asNumber(part)) * 100) / Number(asNumber(total));
  return Number.isFinite(share) ? share : undefined;
}

/** Total of all rows; undefined if the amount of one is unknown. */
export function sumOf<Row>(rows: readonly Row[], amountOf: (row: Row) => number): number;
export function sumOf<Row>(
  rows: readonly Row[],
  amountOf: (row: Row) => number | undefined,
): number | undefined;
export function sumOf<Row>(rows: readonly Row[], amountOf: (row: Row) => number | undefined) {
  const sum = rows.reduce((all, row) => all + (amountOf(row) ?? NaN), 0);
  return Number.isNaN(sum) ? undefined : sum;
}

export const checkAnd_GetNumber = (value: unknown): number =>
  isNullOrEmpty(value) || !Number.isFinite(Number(value)) ? 0 : Number(value);

export interface NumberKind {
  /** Pieces and people: no decimals. */
  whole?: boolean;
  /** Money: whole, and shown with "," between thousands. */
  amount?: boolean;
}

/** Number with commas between thousands. Two commas, or decimals after one, show that it isn't a decimal comma. */
const GROUPED = /^[+-]?[1-9]\d{0,2}((?:,\d{3})+)(\.\d*)?$/;

/**
 * A typed number with nothing between its thousands and a point before its decimals. "1,500" and "1.500" are
 * fifteen hundred pieces, but one and a half metres: `meansDecimals` asks where they could be either.
 */
function plainText(text: string, whole = false): string | undefined {
  const swapped = text.replace(/[.,]/g, sign => (sign === '.' ? ',' : '.'));
  for (const number of [text, swapped]) {
    const [, groups = '', decimals] = GROUPED.exec(number) ?? [];
    if (groups.length > 4 || (groups && (whole || decimals !== undefined))) return number.replaceAll(',', '');
  }
  const decimal = text.replace(',', '.');
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(decimal) ? decimal : undefined;
}

/** Returns the number in a text: 0 if the text is empty, undefined if it isn't a number. */
export function readNumber(text: string): number | undefined {
  const number = plainText(text.trim() || '0');
  return number === undefined ? undefined : Number(number);
}

/** Maximum number of digits that JavaScript keeps exactly. */
const MOST_DIGITS = 15;

/**
 * The digits of an amount. Pasted amounts can have decimals, or points between thousands. What follows a comma
 * counts as decimals only if there is a point before it: "1,50" is also what a backspace leaves of "1,500".
 */
const typedAmount = (text: string) =>
  text
    .replace(/\.\d{0,2}$/, '')
    .replace(/(\..*),\d{0,2}$/, '$1')
    .replace(/\D/g, '')
    .replace(/^0+/, '');

/**
 * The number typed into a field, as the text to keep: without signs between thousands, and with a point before
 * decimals. Empty while there is no number yet; undefined if none can come of it.
 */
export function typedNumber(text: string, { whole, amount }: NumberKind = {}): string | undefined {
  const typed = text.trim();
  if (/^[.,]?$/.test(typed)) return '';
  const number = amount ? typedAmount(typed) : plainText(typed, whole)?.replace(/\.$/, '');
  if (number === undefined || number.replace(/\D/g, '').length > MOST_DIGITS) return undefined;
  if (!whole) return number;
  return Number.isInteger(Number(number)) ? String(Number(number)) : undefined;
}
