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

/** Props of a `FillBar`, limited to 100 percent. */
export function fillBar(location: Pick<TrucQuanLocation, 'soLuong_Thung' | 'max_CBM'>) {
  const percent = Math.min(fillOf(location), 100);
  return { percent, text: String(formatNumber(toDecimals(percent, 1))), half: 50 };
}

/** Colour for the age of stock: red after a year, orange after half a year. */
export const ageColor = (days: number) =>
  days > 364 ? AppColors.danger : days > 179 ? AppColors.orangeMVA : AppColors.deepAccent;
