import type { Numeric } from './numbers';
import { groupThousands, toDecimals } from './rounding';

/** An amount with "," between thousands; the empty text when it can't be written. */
export function formatMoney(value: Numeric, decimals = 0): string {
  try {
    const places = Math.abs(decimals);
    return groupThousands(toDecimals(Number(value) || 0, Number.isNaN(places) ? 2 : places));
  } catch {
    return '';
  }
}
