import { replaceById } from '@/store/pagedList';

import type { DangKySuDungItem, Decided } from './types';

/** Registrations of others for the user's ideas. */
export const ME = 'me';
/** The user's own registrations for ideas of others. */
export const MINE = 'me_reg';
/** Registrations that concern the user's unit. */
export const OF_UNIT = 'chi_nhanh';

export const idOf = ({ id_ytuong_dangkysudung }: DangKySuDungItem) => id_ytuong_dangkysudung;

/**
 * Whether the user can confirm this registration; for the user's own ideas, only if it comes from the same
 * unit.
 */
export const isToConfirm = (
  { isDuyet, maDonVi_NguoiDK, maDonVi_NguoiTao }: DangKySuDungItem,
  type: string,
  mayConfirm: boolean,
) => mayConfirm && !isDuyet && (type !== ME || maDonVi_NguoiDK === maDonVi_NguoiTao);

/** Updates the decided registration, and keeps pending ones in front of confirmed ones. */
export function withDecision(rows: DangKySuDungItem[], decided: Decided): DangKySuDungItem[] {
  const row = rows.find(held => idOf(held) === decided.id_YTuong_DangKySuDung);
  if (!row) return rows;
  const { isDuyet, updatedDuyet_at: ngayDuyet } = decided;
  return replaceById(rows, { ...row, isDuyet, ngayDuyet }, idOf).sort(
    (a, b) => Number(a.isDuyet) - Number(b.isDuyet),
  );
}
