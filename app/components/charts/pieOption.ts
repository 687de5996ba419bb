import type { EChartsCoreOption } from 'echarts/core';

import { AppColors } from '@/theme';

import { inkOn } from './colors';
import { type PieFigure, sharesOf } from './figure';
import { common, words } from './look';

/** In percent. Narrower slices have no room for a text; the list below says it. */
const leastLabelled = 6;

export function pieOption({ slices, ring }: PieFigure): EChartsCoreOption {
  const shares = sharesOf(slices);
  /** A single slice has no neighbour to be parted from. */
  const alone = shares.some(({ percent }) => percent === 100);
  return {
    ...common,
    series: {
      type: 'pie',
      silent: true,
      radius: [ring ? '55%' : 0, '100%'],
      labelLine: { show: false },
      itemStyle: { borderColor: AppColors.white, borderWidth: alone ? 0 : 1 },
      data: shares.map(({ name, value, color, label, percent }) => ({
        name,
        value,
        itemStyle: { color },
        label: {
          ...words,
          color: inkOn(color),
          position: 'inside',
          show: percent >= leastLabelled,
          formatter: () => label,
        },
      })),
    },
  };
}
