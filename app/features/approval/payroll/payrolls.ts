import type dayjs from '@/utils/dates';

import type { PayrollItem } from './types';

const OPEN = 3;
export const CANCELLED = 4;
export const APPROVED = 5;

/** Until the 15th the month before is still being settled. */
export const monthToSettle = (today: ReturnType<typeof dayjs>) =>
  today.date() > 15 ? today : today.subtract(1, 'month');

/** IDs of the payrolls that the decision would change; those in an unknown state are left out. */
export const idsToDecide = (payrolls: readonly PayrollItem[], decision: number) =>
  payrolls
    .filter(({ trangThai }) => trangThai !== decision && [OPEN, CANCELLED, APPROVED].includes(trangThai))
    .map(({ maBangLuong_ID }) => maBangLuong_ID);

/** The list after the back end has saved a decision on some payrolls. */
export const withDecision = (payrolls: readonly PayrollItem[], ids: readonly number[], trangThai: number) =>
  payrolls.map(payroll => (ids.includes(payroll.maBangLuong_ID) ? { ...payroll, trangThai } : payroll));
