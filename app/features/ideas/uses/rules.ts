import type { DangKySuDungItem, Decided } from './types';

/** Others want to use the user's ideas. */
export const ME = 'me';
/** What the user has registered for. */
export const MINE = 'me_reg';
/** All that has to do with the user's unit. */
export const OF_UNIT = 'chi_nhanh';

/** Whether somebody who confirms registrations may do so here: of his own ideas, only those of his unit. */
export const isToConfirm = (
  { isDuyet, maDonVi_NguoiDK, maDonVi_NguoiTao }: DangKySuDungItem,
  type: string,
  mayConfirm: boolean,
) => mayConfirm && !isDuyet && (type !== ME || maDonVi_NguoiDK === maDonVi_NguoiTao);

/** Those that wait stay in front of those that are confirmed. */
export function withDecision(rows: readonly DangKySuDungItem[], decided: Decided): DangKySuDungItem[] {
  const changed = rows.map(row =>
    row.id_ytuong_dangkysudung === decided.id_YTuong_DangKySuDung
      ? { ...row, isDuyet: decided.isDuyet, ngayDuyet: decided.updatedDuyet_at }
      : row,
  );
  return changed.sort((a, b) => Number(a.isDuyet) - Number(b.isDuyet));
}
