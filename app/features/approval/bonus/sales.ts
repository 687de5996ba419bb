import { percentOf, sumOf } from '@/utils/numbers';

import type { BonusEntry } from './types';

type Amount = 'doanhSoKeHoach' | 'doanhSoThucHien' | 'tongThuong';

/** Achieved of planned sales, in percent. Without a plan there is no such share. */
export const achievement = ({ doanhSoKeHoach, doanhSoThucHien }: Pick<BonusEntry, Amount>) =>
  percentOf(doanhSoThucHien, doanhSoKeHoach);

const rank = (entry: BonusEntry) => achievement(entry) ?? -Infinity;

/** The table of the branches, or of their teams: the best first, those without a plan last. */
export const ranked = (entries: readonly BonusEntry[], teams: boolean) =>
  entries
    .filter(({ maBoPhan }) => Boolean(maBoPhan) === teams)
    // Between two entries without a plan the difference is `NaN`.
    .sort((a, b) => rank(b) - rank(a) || 0);

/** The row of sums, an entry like the others. */
export function totalOf(entries: readonly BonusEntry[]): BonusEntry {
  const sum = (amount: Amount) => sumOf(entries, entry => entry[amount]);
  return {
    maBoPhan: undefined,
    tenChiNhanh: 'TỔNG',
    tenBoPhan: undefined,
    thoiGian: '',
    doanhSoKeHoach: sum('doanhSoKeHoach'),
    doanhSoThucHien: sum('doanhSoThucHien'),
    tongThuong: sum('tongThuong'),
  };
}
