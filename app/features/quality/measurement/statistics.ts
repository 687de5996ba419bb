/*
 * Adds up the counts of a day's items by team for a stacked chart. Both series run over the same
 * `lines`, which keeps their values in step with the categories.
 */
import type { Figure } from '@/components/charts/figure';
import { AppColors } from '@/theme';
import { sumOf } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';

import type { MeasuredItemCount } from './types';

/** The garments measured on each line, by verdict. */
export function measuredFigure(items: MeasuredItemCount[]): Figure {
  // A team with two items whose `dat` is 3 and 4 gets one value of 7.
  const lines = sectionsBy(items, ({ tenBoPhan }) => tenBoPhan);
  return {
    stacked: true,
    categories: lines.map(({ title }) => title),
    series: [
      {
        name: 'Đạt',
        values: lines.map(({ data }) => sumOf(data, ({ dat }) => dat)),
        color: AppColors.deepAccent,
      },
      {
        name: 'Không đạt',
        values: lines.map(({ data }) => sumOf(data, ({ khongDat }) => khongDat)),
        color: AppColors.danger,
      },
    ],
  };
}
