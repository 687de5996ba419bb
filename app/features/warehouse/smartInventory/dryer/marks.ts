import { AppColors } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import type { DayCell, MarksRow } from './types';

/** The hours at which a room is checked, each from half an hour before to half an hour after it. */
export const marks = [
  { hour: 8, field: 'moc8' },
  { hour: 10, field: 'moc10' },
  { hour: 14, field: 'moc14' },
  { hour: 16, field: 'moc16' },
] as const satisfies { hour: number; field: keyof MarksRow }[];

const DONE = 'v';

/** Of the check of a day at a mark: red where it was missed, yellow while there is still time. */
export function markColor(value: string, hour: number, day: Day, now: Day): string | undefined {
  const done = value === DONE;
  if (!day.isSame(now, 'day')) {
    return day.isAfter(now) ? AppColors.white : done ? AppColors.success : AppColors.heart;
  }
  const mark = now.startOf('day').hour(hour);
  const [start, end] = [mark.subtract(30, 'minute'), mark.add(30, 'minute')];
  if (now.isAfter(end)) return done ? AppColors.success : AppColors.heart;
  if (now.isBefore(start)) return AppColors.white;
  return !done && now.isAfter(start) && now.isBefore(end) ? AppColors.yellow2 : undefined;
}

/** The mark that is due, or else the next one; after the last one that. */
export const dueMark = (now: Day): number =>
  (marks.find(({ hour }) => now.isBefore(now.startOf('day').hour(hour).add(30, 'minute'))) ?? marks[3]).hour;

export interface CheckTime {
  /** YYYY-MM-DD */
  day: string;
  hour: number;
  /** The user has chosen another mark than the one that is due: it stays until then. */
  until?: number;
}

const dayOf = (now: Day) => now.format('YYYY-MM-DD');

/** A choice holds for half an hour: who finds the screen open after that measures the mark that is due. */
export const chosenAt = (now: Day, hour: number): CheckTime => ({
  day: dayOf(now),
  hour,
  until: now.add(30, 'minute').valueOf(),
});

/** Which check a screen is about that stays open: what was chosen, or else the one due now. */
export function checkTimeAt(now: Day, held?: CheckTime): CheckTime {
  const due = { day: dayOf(now), hour: dueMark(now) };
  const stays = held?.until ? now.valueOf() < held.until : held?.day === due.day && held.hour === due.hour;
  return stays ? held! : due;
}

/** Of a room's checks on a day: how many are done of how many that are due. */
export function dayShown({ ngay, hoanThanh }: Pick<DayCell, 'ngay' | 'hoanThanh'>, now: Day) {
  const [done, due] = hoanThanh.split('/').map(Number);
  const day = dayjs(ngay);
  const isToday = day.isSame(now, 'day');
  if (!Number.isFinite(done) || !Number.isFinite(due)) return { text: hoanThanh, color: undefined };
  if (done === 0 && due === 0) return { text: hoanThanh, color: AppColors.white };
  if (done === due) return { text: hoanThanh, color: AppColors.success };
  if (!isToday && day.isAfter(now)) return { text: `0/${due}`, color: AppColors.white };
  if (done < due) return { text: hoanThanh, color: isToday ? AppColors.yellow2 : AppColors.heart };
  return { text: hoanThanh, color: undefined };
}
