import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { QCTrafficLightItem } from './types';

/** The hours of a shift; the third begins with the break. Times as "HHmm" written as a number. */
const slots = [
  { label: '7h30 - 9h30', from: 730, to: 930 },
  { label: '9h30 - 11h30', from: 930, to: 1130 },
  { label: '13h30 - 15h00', from: 1130, to: 1500 },
  { label: '15h00 - 17h00', from: 1500, to: 1700 },
  { label: '> 17h00', from: 1700, to: 2400 },
];

export interface Light {
  name: string;
  color: string;
}

const yellow: Light = { name: 'Đèn vàng', color: AppColors.yellow2 };
const red: Light = { name: 'Đèn đỏ', color: AppColors.red };
const green: Light = { name: 'Đèn xanh', color: AppColors.success };
const unchecked: Light = { name: 'Chưa kiểm', color: AppColors.lightGrey };

/** 0 errors are yellow too: green is only for checks without a count. */
export const lightOf = (soLoi: number | undefined): Light => {
  if (soLoi === undefined) return green;
  return soLoi >= 2 ? red : yellow;
};

export interface Slot {
  label: string;
  soLoi: number | undefined;
  light: Light;
}

/** Somebody's day, by the first check of each slot. */
export const slotsOf = (checks: readonly Pick<QCTrafficLightItem, 'thoiGianTao' | 'soLoi'>[]): Slot[] =>
  slots.map(({ label, from, to }) => {
    const first = checks.find(({ thoiGianTao }) => {
      const text = formatDate(thoiGianTao, 'HHmm');
      return text !== '' && Number(text) >= from && Number(text) < to;
    });
    const soLoi = first?.soLoi;
    return { label, soLoi, light: soLoi === undefined ? unchecked : lightOf(soLoi) };
  });
