import type { Figure } from '@/components/charts/figure';
import type { Column } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { AppColors } from '@/theme';
import { percentOf, sumOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';
import replaceChiNhanh from '@/utils/shorteners';

import type { ErrorShare, QCSummary, QCUnitSummary } from './types';

/** How many of the inspections found an error or ended a garment, and the colour that warns of it. */
export function errorRate({ kiemLoi, huyBo, tongKiem }: Pick<QCSummary, 'kiemLoi' | 'huyBo' | 'tongKiem'>) {
  const rate = percentOf(kiemLoi + huyBo, tongKiem) ?? 0;
  const color = rate >= 5 ? AppColors.red : rate >= 3 ? AppColors.yellow : undefined;
  return { text: `${toDecimals(rate, 1)}%`, color };
}

/** Which unit a row is about: not every back end tells its id. */
export const unitIdOf = (
  { donViID, tenDonVi }: Pick<QCUnitSummary, 'donViID' | 'tenDonVi'>,
  units: readonly { donViID: number; tenTat: string }[],
) => donViID || units.find(({ tenTat }) => replaceChiNhanh(tenTat) === replaceChiNhanh(tenDonVi))?.donViID;

/** The figures of units or sewing teams, one a row. */
export function summaryColumns<Row extends QCSummary>(
  title: string,
  nameOf: (row: Row) => string,
): Column<Row>[] {
  const { daKiem, dat, biLoi, daSua, loaiBo, tiLeLoi } = Strings.screens.quality;
  const figure = (name: string, field: keyof QCSummary, width: number): Column<Row> => ({
    title: name,
    width,
    align: 'center',
    text: row => row[field],
  });
  // The first three figures are wider: they reach five digits within a month.
  return [
    { title, width: 18, text: nameOf },
    figure('KH', 'keHoach', 12.5),
    figure(daKiem, 'tongKiem', 12.5),
    figure(dat, 'kiemDat', 12.5),
    figure(biLoi, 'kiemLoi', 10),
    figure(daSua, 'daSua', 10),
    figure(loaiBo, 'huyBo', 11.5),
    {
      title: tiLeLoi,
      width: 13,
      align: 'center',
      text: row => errorRate(row).text,
      background: row => errorRate(row).color,
    },
  ];
}

/** More slices can't be told apart. */
const MOST = 7;

/** The errors found most, and all others as one slice; none of them where they aren't counted. */
export function sharesFigure(errors: readonly ErrorShare[]): Figure {
  const sorted = errors.filter(({ soLoi }) => soLoi > 0).sort((a, b) => b.soLoi - a.soLoi);
  const shown = sorted.length > MOST + 1 ? MOST : sorted.length;
  const others = sorted.slice(shown);
  const rest = {
    name: `${others.length} lỗi khác`,
    value: sumOf(others, ({ soLoi }) => soLoi),
    color: AppColors.lightGrey,
  };
  return {
    slices: [
      ...sorted.slice(0, shown).map(({ tenLoi, soLoi }) => ({ name: tenLoi, value: soLoi })),
      ...(others.length ? [rest] : []),
    ],
  };
}
