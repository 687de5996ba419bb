/**
 * The number with exactly that many decimals, halves away from zero as people read the number: 1.005 gives
 * "1.01", where `toFixed` sees the binary 1.00499… and gives "1.00". So it counts on the decimal text.
 */
export function toDecimals(value: number, decimals: number): string {
  const [mantissa, exponent = '0'] = String(Math.abs(value)).split('e');
  const [whole, fraction = ''] = mantissa.split('.');
  const digits = whole + fraction;
  const kept = whole.length + Number(exponent) + decimals;

  const roundUp = digits.charAt(kept) >= '5';
  const units = BigInt(digits.slice(0, Math.max(kept, 0)).padEnd(kept, '0')) + BigInt(roundUp);
  const text = String(units).padStart(decimals + 1, '0');
  const point = text.length - decimals;

  const sign = value < 0 && units > 0 ? '-' : '';
  return sign + text.slice(0, point) + (decimals > 0 ? `.${text.slice(point)}` : '');
}

/** "," between groups of three digits of the whole part. */
export function groupThousands(text: string): string {
  const [whole, ...fraction] = text.split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.');
}

/** For comparing and subtracting: 8.2 + 0.1 is 8.299999999999999 and gives 8.3. Lengths count to the millimetre. */
export const rounded = (value: number, decimals = 3): number =>
  Number.isFinite(value) ? Number(toDecimals(value, decimals)) : value;
