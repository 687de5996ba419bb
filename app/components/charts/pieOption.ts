import type { EChartsCoreOption } from 'echarts/core';

import { AppColors } from '@/theme';

import { inkOn } from './colors';
import { type PieFigure, sharesOf } from './figure';
import { common, words } from './look';
import { HOLE, widthOf } from './room';

/** Smallest share, in percent, that is labelled on its slice; the list below the chart has all of them. */
const leastLabelled = 6;

/** A pie or ring of this height. */
export function pieOption({ slices, ring }: PieFigure, height: number): EChartsCoreOption {
  const shares = sharesOf(slices);
  const hole = ring ? HOLE : 0;
  const room = (height / 2) * (1 - hole);
  /** A slice of 100% needs no border, as it has no neighbours. */
  const alone = shares.some(({ percent }) => percent === 100);
  return {
    ...common,
    series: {
      type: 'pie',
      silent: true,
      radius: [`${hole * 100}%`, '100%'],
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
          show: percent >= leastLabelled && widthOf(label) <= room,
          formatter: () => label,
        },
      })),
    },
  };
}
