import { selectionAfterTap } from '@/components/select/selection';
import { AppColors } from '@/theme';
import dayjs from '@/utils/dates';
import { rounded } from '@/utils/rounding';

import { idOfRoll, type TheKhoCuonItem } from '../types';
import type { SuggestedRoll } from './types';

/** How many whole days a roll has been in stock; undefined where nobody knows. */
export function daysInStock({ ngay_NhapKho }: Pick<SuggestedRoll, 'ngay_NhapKho'>): number | undefined {
  const since = dayjs(ngay_NhapKho ?? null);
  return since.isValid() ? dayjs().diff(since, 'day') : undefined;
}

/** Old rolls should leave first. */
export function ageColour(roll: Pick<SuggestedRoll, 'ngay_NhapKho'>): string | undefined {
  const age = daysInStock(roll) ?? 0;
  return age > 365 ? '#ff6347' : age > 179 ? AppColors.yellow2 : undefined;
}

export const isAmong = (chosen: TheKhoCuonItem[], roll: TheKhoCuonItem) =>
  chosen.some(held => idOfRoll(held) === idOfRoll(roll));

/** They are kept over searches, so they are held as they were listed. */
export const afterTap = <Roll extends TheKhoCuonItem>(chosen: Roll[], roll: Roll) =>
  selectionAfterTap(chosen, roll, isAmong, true);

/** What is left of them by now: colleagues issue rolls too, and so does a request whose answer got lost. */
export const inStockNow = <Roll extends TheKhoCuonItem>(chosen: Roll[], now: readonly TheKhoCuonItem[]) =>
  chosen.flatMap(roll => {
    const { soLuong_Ton } = now.find(card => idOfRoll(card) === idOfRoll(roll)) ?? roll;
    return soLuong_Ton > 0 ? { ...roll, soLuong_Ton } : [];
  });

/** What a line will have been issued once the chosen rolls are, each as a whole. */
export const issuedWith = (chosen: TheKhoCuonItem[], issued: number) =>
  rounded(chosen.reduce((sum, { soLuong_Ton }) => sum + soLuong_Ton, issued));
