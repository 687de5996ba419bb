import type { Figure } from '@/components/charts/figure';
import { AppColors } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import { checksByTeam } from './checks';
import type { MeasuredGarment } from './types';

/** How many garments of an item were within their tolerances on a line, and how many not. */
export interface ItemCount extends Pick<MeasuredGarment, 'tenBoPhan' | 'maHang'> {
  dat: number;
  khongDat: number;
}

export const measuredItems = (checks: readonly MeasuredGarment[]): ItemCount[] =>
  checksByTeam(checks).flatMap(({ title: tenBoPhan, data }) =>
    sectionsBy(data, ({ maHang }) => maHang).map(({ title: maHang, data: garments }) => {
      const failed = garments.filter(({ khongDat }) => khongDat).length;
      return { tenBoPhan, maHang, dat: garments.length - failed, khongDat: failed };
    }),
  );

const sum = (items: ItemCount[], field: 'dat' | 'khongDat') =>
  items.reduce((total, item) => total + item[field], 0);

/** The garments measured on each line, by verdict. */
export function measuredFigure(items: ItemCount[]): Figure {
  const lines = sectionsBy(items, ({ tenBoPhan }) => tenBoPhan);
  return {
    stacked: true,
    categories: lines.map(({ title }) => title),
    series: [
      { name: 'Đạt', values: lines.map(({ data }) => sum(data, 'dat')), color: AppColors.deepAccent },
      { name: 'Không đạt', values: lines.map(({ data }) => sum(data, 'khongDat')), color: AppColors.danger },
    ],
  };
}
