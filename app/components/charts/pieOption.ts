import type { EChartsCoreOption } from 'echarts/core';

import { AppColors } from '@/theme';

import { inkOn } from './colors';
import { type PieFigure, sharesOf } from './figure';
import { common, words } from './look';
import { HOLE, lineHeight, widthOf } from './room';

/**
 * Whether a text in the middle of a slice stays within it. `from` and `percent` tell the slice's place in the
 * circle; the list below the chart has the texts of all slices.
 */
function isWideEnough(label: string, from: number, percent: number, radius: number, hole: number) {
  const half = (percent / 100) * Math.PI;
  const middle = (from / 100) * 2 * Math.PI + half;
  const away = (radius + hole) / 2;
  const [x, y] = [away * Math.sin(middle), away * Math.cos(middle)];
  return [-1, 1].every(right =>
    [-1, 1].every(up => {
      const corner = [x + (right * widthOf(label)) / 2, y + (up * lineHeight) / 2] as const;
      const turn = Math.abs(Math.atan2(...corner) - Math.atan2(x, y));
      const distance = Math.hypot(...corner);
      return Math.min(turn, 2 * Math.PI - turn) <= half && distance >= hole && distance <= radius;
    }),
  );
}

/** A pie or ring of this height. */
export function pieOption({ slices, ring }: PieFigure, height: number): EChartsCoreOption {
  const shares = sharesOf(slices);
  const hole = ring ? HOLE : 0;
  const radius = height / 2;
  const startOf = (index: number) => shares.slice(0, index).reduce((sum, { percent }) => sum + percent, 0);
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
      data: shares.map(({ name, value, color, label, percent }, index) => ({
        name,
        value,
        itemStyle: { color },
        label: {
          ...words,
          color: inkOn(color),
          position: 'inside',
          show: isWideEnough(label, startOf(index), percent, radius, hole * radius),
          formatter: () => label,
        },
      })),
    },
  };
}
