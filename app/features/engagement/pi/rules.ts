import { asList } from '@/utils/common';
import { formatNumber, type Numeric, sumOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';
import { sectionsBy } from '@/utils/sectionsBy';
import { textMatches } from '@/utils/vietnamese';

import type { LoiChuaNuoiItem, LoiThuongGapItem, NuoiPiItem, Payer } from './types';

export const money = (amount: Numeric) => `${formatNumber(amount)}₫`;

const namesOf = ({ hoTen, tenPhongBan, tenDonVi, ghiChu }: Payer) => [hoTen, tenPhongBan, tenDonVi, ghiChu];

/** The first of its names that isn't empty. */
export const nameOf = (payer: Payer) => namesOf(payer).find(name => name.trim()) ?? '';

export const placeOf = ({ tenPhongBan, tenDonVi }: Pick<Payer, 'tenPhongBan' | 'tenDonVi'>) =>
  phrase`${tenPhongBan} - ${tenDonVi}`;

export const isFound = (payer: Payer, search: string) =>
  namesOf(payer).some(name => textMatches(name, search));

export const incomeOf = (contributions: readonly NuoiPiItem[]) =>
  sumOf(contributions, ({ soTien_Thu }) => soTien_Thu);

/** Groups contributions by unit; each title contains the unit's income. */
export const byUnit = (contributions: readonly NuoiPiItem[] = []) =>
  sectionsBy(contributions, ({ tenDonVi }) => tenDonVi.trimEnd()).map(section => ({
    ...section,
    title: `${section.title || 'Chưa rõ đơn vị'}: ${money(incomeOf(section.data))}`,
  }));

/** Parses a debtor's unpaid violations; returns an empty list if they can't be read. */
export function violationsOf(dsLoi: string): LoiChuaNuoiItem[] {
  try {
    return asList(JSON.parse(dsLoi)).filter((row: unknown) => row instanceof Object) as LoiChuaNuoiItem[];
  } catch {
    return [];
  }
}

export interface Amounts {
  soTien_Thu: string;
  soTien_Chi: string;
}

export const noAmounts: Amounts = { soTien_Thu: '', soTien_Chi: '' };

/** Amounts of a violation as form input: digits only, and empty for 0. */
export const amountsOf = (category: LoiThuongGapItem | undefined): Amounts => ({
  soTien_Thu: category?.soTien_Thu ? String(category.soTien_Thu) : '',
  soTien_Chi: category?.soTien_Chi ? String(category.soTien_Chi) : '',
});

export const sameAmounts = (a: Amounts, b: Amounts) =>
  a.soTien_Thu === b.soTien_Thu && a.soTien_Chi === b.soTien_Chi;

/** Choosing another violation fills in its amounts, unless the user has typed others. */
export const amountsAfter = (
  { soTien_Thu, soTien_Chi }: Amounts,
  former: LoiThuongGapItem | undefined,
  next: LoiThuongGapItem,
): Amounts => {
  const held = { soTien_Thu, soTien_Chi };
  return sameAmounts(held, noAmounts) || sameAmounts(held, amountsOf(former)) ? amountsOf(next) : held;
};

/** Amounts for the request, with 0 for an empty field. */
export const sentAmounts = ({ soTien_Thu, soTien_Chi }: Amounts) => ({
  soTien_Thu: soTien_Thu || (0 as const),
  soTien_Chi: soTien_Chi || (0 as const),
});

/** Spaces at the start and end don't count. */
export const isTooShort = (name: string) => name.trim().length < 5;
