import { selectionAfterTap } from '@/components/select/selection';
import { AppColors } from '@/theme';
import dayjs from '@/utils/dates';
import { rounded } from '@/utils/rounding';

import { idOfRoll, type TheKhoCuonItem } from '../types';
import type { SuggestedRoll } from './types';

/** Number of whole days that a roll has been in stock; undefined if unknown. */
export function daysInStock({ ngay_NhapKho }: Pick<SuggestedRoll, 'ngay_NhapKho'>): number | undefined {
  const since = dayjs(ngay_NhapKho ?? null);
  return since.isValid() ? dayjs().diff(since, 'day') : undefined;
}

/** Highlights old rolls, which should be issued first. */
export function ageColour(roll: Pick<SuggestedRoll, 'ngay_NhapKho'>): string | undefined {
  const age = daysInStock(roll) ?? 0;
  return age > 365 ? '#ff6347' : age > 179 ? AppColors.yellow2 : undefined;
}

export const isAmong = (chosen: TheKhoCuonItem[], roll: TheKhoCuonItem) =>
  chosen.some(held => idOfRoll(held) === idOfRoll(roll));

/** Selects or deselects a roll. The selection keeps whole records, as a search may remove them from the list. */
export const afterTap = <Roll extends TheKhoCuonItem>(chosen: Roll[], roll: Roll) =>
  selectionAfterTap(chosen, roll, isAmong, true);

/**
 * Updates the stock of the selected rolls and drops empty ones. Colleagues may have issued some, or the user,
 * if the response was lost.
 */
export const inStockNow = <Roll extends TheKhoCuonItem>(chosen: Roll[], now: readonly TheKhoCuonItem[]) =>
  chosen.flatMap(roll => {
    const { soLuong_Ton } = now.find(card => idOfRoll(card) === idOfRoll(roll)) ?? roll;
    return soLuong_Ton > 0 ? { ...roll, soLuong_Ton } : [];
  });

/** Issued quantity of a line, including the selected rolls as a whole. */
export const issuedWith = (chosen: TheKhoCuonItem[], issued: number) =>
  rounded(chosen.reduce((sum, { soLuong_Ton }) => sum + soLuong_Ton, issued));
