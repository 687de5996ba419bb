import { replaceById } from '@/store/pagedList';

import type { DangKySuDungItem, Decided } from './types';

/** Others want to use the user's ideas. */
export const ME = 'me';
/** What the user has registered for. */
export const MINE = 'me_reg';
/** All that has to do with the user's unit. */
export const OF_UNIT = 'chi_nhanh';

export const idOf = ({ id_ytuong_dangkysudung }: DangKySuDungItem) => id_ytuong_dangkysudung;

/** Whether somebody who confirms registrations may do so here: of his own ideas, only those of his unit. */
export const isToConfirm = (
  { isDuyet, maDonVi_NguoiDK, maDonVi_NguoiTao }: DangKySuDungItem,
  type: string,
  mayConfirm: boolean,
) => mayConfirm && !isDuyet && (type !== ME || maDonVi_NguoiDK === maDonVi_NguoiTao);

/** Those that wait stay in front of those that are confirmed. */
export function withDecision(rows: DangKySuDungItem[], decided: Decided): DangKySuDungItem[] {
  const row = rows.find(held => idOf(held) === decided.id_YTuong_DangKySuDung);
  if (!row) return rows;
  const { isDuyet, updatedDuyet_at: ngayDuyet } = decided;
  return replaceById(rows, { ...row, isDuyet, ngayDuyet }, idOf).sort(
    (a, b) => Number(a.isDuyet) - Number(b.isDuyet),
  );
}
