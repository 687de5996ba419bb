/*
 * Decides whether a network permits clocking in, and words the days and times of attendance
 * records.
 */
import { Failure } from '@/services/normalizeError';
import dayjs, { formatDate, sameDay } from '@/utils/dates';

import type { ChamCongItem, IpWanItem } from './types';

/** Error if users can't clock in from this IP address. */
export function refusalOf(ip: string, networks: readonly IpWanItem[]): Failure | undefined {
  // An empty list says nothing about the user's network, so it is reported as a data error.
  if (!networks.length) return new Failure('', 'Lỗi xử lý dữ liệu');
  // Without the check of ip, an empty address would match a blank entry after trimming.
  return ip && networks.some(({ ip_Wan }) => ip_Wan.trim() === ip)
    ? undefined
    : new Failure('CẢNH BÁO', 'Bạn phải kết nối tới wifi của QEL để chấm công');
}

export const isToday = ({ date }: ChamCongItem) => sameDay(date, dayjs());

export function weekdayOf(record: ChamCongItem): string {
  if (isToday(record)) return 'Hôm nay';
  const day = dayjs(record.date || null);
  if (!day.isValid()) return '';
  // isoWeekday runs from 1 for Monday to 7 for Sunday, while Vietnamese counts Monday as the
  // second day: 1 gives "Thứ 2", 6 gives "Thứ 7".
  return day.isoWeekday() === 7 ? 'Chủ nhật' : `Thứ ${day.isoWeekday() + 1}`;
}

export const timeOf = (moment: string) => formatDate(moment, 'HH:mm');
