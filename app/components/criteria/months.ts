import { sectionsBy } from '@/utils/sectionsBy';

/** How many checks a branch had in a month. */
export const checkMonth = { donViID: 0, tenDonVi: '', thangKiemTra: '', tongSo: 0 };
export type CheckMonth = typeof checkMonth;

/** Groups the rows by month, in the back end's order. */
export const inMonths = <Month extends CheckMonth>(rows: readonly Month[]) =>
  sectionsBy(
    rows,
    ({ thangKiemTra }) => thangKiemTra,
    ({ thangKiemTra }) => `Tháng ${thangKiemTra}`,
  );
