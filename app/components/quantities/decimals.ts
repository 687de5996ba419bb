import { dialogs } from '@/notices/dialogs';
import { formatNumber } from '@/utils/numbers';

/** The comma is a decimal point, but "1,500" beside a "2,000" looks like fifteen hundred. */
const looksLikeThousands = (typed: unknown): typed is string =>
  typeof typed === 'string' && /^[1-9]\d{0,2}\.\d{3}$/.test(typed);

/**
 * Asks the user, before quantities are sent, whether those with three decimals are meant so. Lengths don't need
 * it, as they are measured to the millimetre.
 */
export async function meansDecimals(typed: readonly unknown[]): Promise<boolean> {
  const doubtful = [...new Set(typed.filter(looksLikeThousands))];
  if (!doubtful.length) return true;
  const read = doubtful.map(
    text => `${formatNumber(text)} chứ không phải ${formatNumber(text.replace('.', ''))}`,
  );
  return dialogs.ask('Kiểm tra số lượng', `Bạn nhập ${read.join(', ')}, đúng không?`, ['Đúng', 'Sửa lại']);
}
