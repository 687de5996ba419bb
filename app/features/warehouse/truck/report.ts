import type { Period } from '@/components/dates/PeriodSheet';

/** Shortens the name of a branch: "Chi nhánh may Bình Minh" becomes "Bình Minh". */
export const shortBranch = (name: string) =>
  name
    .replace('Chi nhánh', '')
    .replace('may', '')
    .replace('sản xuất', 'Xưởng')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/(^|\s)\S/g, first => first.toUpperCase());

export const shortPeriod = ({ from, to }: Period) => `${from.format('DD')} ==> ${to.format('DD/MM/YYYY')}`;

export const reportFile = (maDonVi: string, { from, to }: Period) =>
  `truck_${maDonVi}${from.format('DDMMYYYY')}${to.format('DDMMYYYY')}`;
