import type { EChartsCoreOption } from 'echarts/core';

import { AppColors, font, scaleSize } from '@/theme';
import { asNumber, formatNumber } from '@/utils/numbers';

import type { ColumnFigure } from './figure';
import { colorsOf, common, lookOf, noLine, words } from './look';
import { hasMarks, longestName, marksAbove } from './room';

/** Horizontal bars, with one series drawn over the other, such as the used part over the planned amount. */
export const barOption = (figure: ColumnFigure): EChartsCoreOption => ({
  ...common,
  grid: { left: 0, right: scaleSize(52), top: marksAbove(figure), bottom: 0 },
  xAxis: {
    ...noLine,
    type: 'value',
    position: 'top',
    show: hasMarks(figure),
    min: 0,
    max: figure.max,
    axisLabel: { ...words, formatter: (value: number) => String(formatNumber(value)) },
    splitLine: { lineStyle: { color: AppColors.lineDivider } },
  },
  yAxis: {
    ...noLine,
    type: 'category',
    data: figure.categories,
    inverse: true,
    axisLabel: { ...words, fontSize: font(11).fontSize, width: longestName * 1.2, overflow: 'break' },
  },
  series: figure.series.map(one => {
    const look = lookOf(figure, one);
    return {
      ...look,
      type: 'bar',
      barGap: '-100%',
      barCategoryGap: '25%',
      label: { ...look.label, position: 'right' },
      data: colorsOf(figure, one).map((color, index) => ({
        value: Math.max(asNumber(one.values[index]) ?? 0, 0),
        itemStyle: { color },
      })),
    };
  }),
});
