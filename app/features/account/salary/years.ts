import dayjs from '@/utils/dates';

import type { SalaryMonthItem } from './types';

/** The year shown first. In January nothing of the new one has been paid yet. */
export const currentSalaryYear = (today = dayjs()) => today.year() - Number(today.month() === 0);

/** This year and the three before it. */
export const SalaryYearChoices = (today = dayjs()) =>
  [0, 1, 2, 3].map(back => ({ id: today.year() - back, name: `Năm ${today.year() - back}` }));

/** The year whose reward can be seen with a year chosen: this year's comes at its end. */
export const rewardYear = (chosen: number, today = dayjs()) => Math.min(chosen, today.year() - 1);

export const totalOf = (months: readonly SalaryMonthItem[], field: 'tongThuNhap' | 'soTienConNhan') =>
  months.reduce((sum, month) => sum + (month[field] ?? 0), 0);
