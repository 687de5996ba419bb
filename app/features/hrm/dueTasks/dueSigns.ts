import { AppColors } from '@/theme';
import dayjs, { parseDate, sameDay } from '@/utils/dates';

/** How a day in the making of an item is marked: what is due today or tomorrow stands out. */
export function dueSign(time: string): { color: string; today: boolean } | undefined {
  const day = parseDate(time, 'DD/MM/YYYY');
  if (!day) return undefined;
  if (sameDay(day, dayjs())) return { color: AppColors.danger, today: true };
  return sameDay(day, dayjs().add(1, 'day')) ? { color: AppColors.warning, today: false } : undefined;
}
