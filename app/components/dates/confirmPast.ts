import { dialogs } from '@/notices/dialogs';
import { sentCache } from '@/services/sentCache';
import dayjs, { type Day, formatDate } from '@/utils/dates';

/** Past days for which the user wants to save, by kind of record. */
const agreed = sentCache<boolean>('past day');

/**
 * Asks before something is planned for a past day: the form may have been begun before midnight. With a `kind`, for
 * records of which many are saved in a row, it asks only once about each day.
 */
export async function confirmPast(day: Day, kind?: string): Promise<boolean> {
  const text = formatDate(day, 'DD/MM/YYYY');
  if (!day.isBefore(dayjs(), 'day') || (kind && agreed.of([kind, text]))) return true;
  const isSure = await dialogs.ask('', `Ngày ${text} đã qua. Vẫn lưu?`, ['Lưu', 'Xem lại']);
  if (kind && isSure) agreed.keep([kind, text], true);
  return isSure;
}
