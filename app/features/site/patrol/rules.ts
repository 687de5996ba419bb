import dayjs, { type DateLike } from '@/utils/dates';

import type { PatrolPointItem } from './types';

const MOMENT = 'YYYY-MM-DD HH:mm:ss';

/** A patrol day goes from 07:00 to the next morning. */
export const patrolDay = (moment?: DateLike) => dayjs(moment).subtract(7, 'hour').format('YYYY-MM-DD');

/** A visit counts up to this many whole minutes before or after its planned time. */
export const TOLERANCE = 10;

const minutesLate = (planned: string, now: DateLike) =>
  dayjs(now).startOf('second').diff(dayjs(planned), 'minute');

type PointState = 'done' | 'missed' | 'due' | 'later';

export function stateOf({ thucHien, mocTG }: PatrolPointItem, now: DateLike = dayjs()): PointState {
  if (thucHien) return 'done';
  const late = minutesLate(mocTG, now);
  return late > TOLERANCE ? 'missed' : late < -TOLERANCE ? 'later' : 'due';
}

/** Where the guard has to go: what is due, or what comes next. */
export const nextPoint = (points: readonly PatrolPointItem[] = [], now: DateLike = dayjs()) =>
  points.find(point => stateOf(point, now) === 'due') ??
  points.find(point => stateOf(point, now) === 'later');

/** The codes on the walls hold the point's number, some with letters after it. */
export const isCodeOf = ({ id_Diem }: PatrolPointItem, code: string) => Number.parseInt(code, 10) === id_Diem;

export const isSameVisit = (a: PatrolPointItem, b: PatrolPointItem) =>
  a.id_Diem === b.id_Diem && a.mocTG === b.mocTG;

export const written = (moment: DateLike) => dayjs(moment).format(MOMENT);

/** Random time for an approved visit, from 9 minutes before the planned time to 10 after it. */
export const approvedTime = (planned: string, random = Math.random()) =>
  written(dayjs(planned).add(Math.floor(random * 20) - 9, 'minute'));

export const isThisMonth = (planned: string, now: DateLike = dayjs()) =>
  dayjs(planned).isSame(dayjs(now), 'month');
