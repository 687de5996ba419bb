import { AppColors } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import type { TrucQuanLocation } from './types';

/** How full a location is, in percent. */
export function fillOf({
  soLuong_Thung,
  max_CBM = 1,
}: Pick<TrucQuanLocation, 'soLuong_Thung' | 'max_CBM'>): number {
  if (!soLuong_Thung) return 0;
  return max_CBM > 0 ? (soLuong_Thung / max_CBM) * 100 : Infinity;
}

/** For a `FillBar`: what holds more than fits is full. */
export function fillBar(location: Pick<TrucQuanLocation, 'soLuong_Thung' | 'max_CBM'>) {
  const percent = Math.min(fillOf(location), 100);
  return { percent, text: String(formatNumber(toDecimals(percent, 1))), half: 50 };
}

/** Red after a year, orange after half of one. */
export const ageColor = (days: number) =>
  days > 364 ? AppColors.danger : days > 179 ? AppColors.orangeMVA : AppColors.deepAccent;
