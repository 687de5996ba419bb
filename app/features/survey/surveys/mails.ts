/*
 * Checks a comma-separated list of e-mail addresses, ignoring spaces and empty entries such as one
 * after a trailing comma.
 */
import { isValidEmail } from '@/utils/isValidEmail';

export const withoutBlanks = (text: string) => text.replaceAll(' ', '');

/** Error message if these comma-separated addresses aren't valid. */
export function mailRefusal(text: string): string | undefined {
  const pieces = withoutBlanks(text).split(',').filter(Boolean);
  const faulty = pieces.filter(piece => !isValidEmail(piece));
  // Also refuses empty input, where both counts are 0.
  if (faulty.length === pieces.length) return 'Email không hợp lệ';
  if (!faulty.length) return undefined;
  return `${faulty.join('\n')}\n\n-------------\nNhững email trên có thể không hợp lệ, hãy sửa lại`;
}
