import { AppColors } from '@/theme';
import { percentOf } from '@/utils/numbers';

import type { StripFigure } from '../rows/FigureStrip';

/** A criterion by its result: 1 passed, 0 failed; anything else is none. */
interface Judged {
  ketQua?: number;
}

export const isJudged = ({ ketQua }: Judged) => ketQua === 0 || ketQua === 1;

/** Props of a `CriterionRow` for a criterion with such a result. */
export const verdictOf = ({ ketQua }: Judged, edit?: (change: Judged) => void) => ({
  passed: ketQua === 1 || (ketQua === 0 ? false : undefined),
  onJudge:
    edit &&
    ((passed: boolean | undefined) => edit({ ketQua: passed === undefined ? undefined : Number(passed) })),
});

export function tallyOf(rows: readonly Judged[]) {
  const count = (counts: (ketQua: number) => boolean) =>
    rows.filter(({ ketQua = -1 }) => counts(ketQua)).length;
  // Results with an unknown code count as checked, too.
  const tongKiem = count(result => result >= 0);
  const dat = count(result => result === 1);
  const khong_dat = count(result => result === 0);
  return { tongKiem, dat, khong_dat, ti_le_phan_tram: Math.round(percentOf(dat, tongKiem) ?? 0) };
}

export function figuresOf(rows: readonly Judged[]): StripFigure[] {
  const { tongKiem, dat, khong_dat, ti_le_phan_tram } = tallyOf(rows);
  return [
    { label: 'Tổng kiểm', value: tongKiem },
    { label: 'Đạt', value: dat, color: AppColors.green },
    { label: 'Không đạt', value: khong_dat, color: AppColors.danger },
    { label: 'Kết quả', value: `${ti_le_phan_tram}%` },
  ];
}
