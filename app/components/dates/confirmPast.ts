import { dialogs } from '@/notices/dialogs';
import dayjs, { type Day, formatDate } from '@/utils/dates';

/** Asks before something is planned for a past day: the form may have been begun before midnight. */
export const confirmPast = async (day: Day) =>
  !day.isBefore(dayjs(), 'day') ||
  dialogs.ask('', `Ngày ${formatDate(day, 'DD/MM/YYYY')} đã qua. Vẫn lưu?`, ['Lưu', 'Xem lại']);
