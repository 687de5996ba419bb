/** The number a field holds; an empty one holds 0. Undefined where it isn't written as a plain decimal number. */
export function readDecimal(text: string): number | undefined {
  const number = text.trim() || '0';
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(number) ? Number(number) : undefined;
}
