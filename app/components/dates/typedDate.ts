import { type Day, parseDate } from '@/utils/dates';

/** As many digits as day, month and year can have. */
const lengths = [2, 2, 4];

/**
 * Inserts the slashes into a date while it is being typed. Users who type "/", "-" or "." themselves can leave
 * out leading zeros.
 */
export function typedDate(text: string): string {
  const parts = [''];
  for (const sign of text) {
    const last = parts.length - 1;
    const isDigit = /\d/.test(sign);
    const isFull = parts[last].length === lengths[last];
    if (last < 2 && (isDigit ? isFull : parts[last])) parts.push('');
    else if (isFull) break;
    if (isDigit) parts[parts.length - 1] += sign;
  }
  return parts.join('/');
}

/** Day that was typed; undefined while it is incomplete. */
export function readTypedDate(text: string): Day | undefined {
  const [day, month, year] = typedDate(text)
    .split('/')
    .map(part => part.padStart(2, '0'));
  return parseDate(`${day}/${month}/${year}`, 'DD/MM/YYYY');
}
