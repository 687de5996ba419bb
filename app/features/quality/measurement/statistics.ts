import type { Figure } from '@/components/charts/figure';
import { AppColors } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import type { MeasuredItemCount } from './types';

const sum = (items: MeasuredItemCount[], field: 'dat' | 'khongDat') =>
  items.reduce((total, item) => total + item[field], 0);

/** The garments measured on each line, by verdict. */
export function measuredFigure(items: MeasuredItemCount[]): Figure {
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
