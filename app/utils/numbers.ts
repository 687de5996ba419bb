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

/**
 * The number that a typed text holds; an empty one holds 0. The comma is a decimal point. Undefined where the
 * text is no plain number, such as "5a" or a "-" that waits for its digits.
 */
export function readNumber(text: string): number | undefined {
  const number = text.trim().replace(',', '.') || '0';
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(number) ? Number(number) : undefined;
}

/** Text of a points field after a keystroke: an emptied field shows 0, which the next digit replaces. */
export const emptiedAsZero = (text: string) => text.replace(/^0+(?=\d)/, '') || '0';

export interface NumberKind {
  /** Pieces and people: no decimals. */
  whole?: boolean;
  /** Can lie below 0. */
  signed?: boolean;
  /** Money: whole, and shown with "," between thousands. */
  amount?: boolean;
}

/** The longest amount that a number holds to the last digit. */
const AMOUNT_DIGITS = 15;

/**
 * The digits of an amount. Pasted amounts can have decimals, or points between thousands. What follows a comma
 * counts as decimals only if there is a point before it: "1,50" is also what a backspace leaves of "1,500".
 */
function typedAmount(text: string): string | undefined {
  const digits = text
    .replace(/\.\d{0,2}$/, '')
    .replace(/(\..*),\d{0,2}$/, '$1')
    .replace(/\D/g, '')
    .replace(/^0+/, '');
  return digits.length > AMOUNT_DIGITS ? undefined : digits;
}

/**
 * What a number field holds after a keystroke: half-typed numbers as they are, with a point for the comma.
 * Undefined where no number can come of it, so that the field keeps what it held.
 */
export function typedNumber(text: string, { whole, signed, amount }: NumberKind = {}): string | undefined {
  if (amount) return typedAmount(text);
  const typed = text.trim().replace(',', '.');
  const digits = signed ? typed.replace(/^-/, '') : typed;
  return (whole ? /^\d*$/ : /^\d*\.?\d*$/).test(digits) ? typed : undefined;
}
