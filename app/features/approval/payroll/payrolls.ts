import type dayjs from '@/utils/dates';

import type { PayrollItem } from './types';

const OPEN = 3;
export const CANCELLED = 4;
export const APPROVED = 5;

/** Until the 15th the month before is still being settled. */
export const monthToSettle = (today: ReturnType<typeof dayjs>) =>
  today.date() > 15 ? today : today.subtract(1, 'month');

/** The payrolls that can still take a decision: neither those that have it nor any in a state of its own. */
export const idsToDecide = (payrolls: readonly PayrollItem[], decision: number) =>
  payrolls
    .filter(({ trangThai }) => trangThai !== decision && [OPEN, CANCELLED, APPROVED].includes(trangThai))
    .map(({ maBangLuong_ID }) => maBangLuong_ID);

/** The list once the back end has taken a decision on some of it. */
export const withDecision = (payrolls: readonly PayrollItem[], ids: readonly number[], trangThai: number) =>
  payrolls.map(payroll => (ids.includes(payroll.maBangLuong_ID) ? { ...payroll, trangThai } : payroll));
