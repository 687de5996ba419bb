import type { EChartsCoreOption } from 'echarts/core';

import { AppColors, font, scaleSize } from '@/theme';
import { asNumber, formatNumber } from '@/utils/numbers';

import { inkOf, inkOn, seriesColor } from './colors';
import { type ColumnFigure, type Series, valueText } from './figure';
import { colorsOf, common, lookOf, noLine, words } from './look';
import {
  hasMarks,
  isColumn,
  isHead,
  isLine,
  isOnOwnAxis,
  longestName,
  type Room,
  roomOf,
  text,
} from './room';
import { depthOf, liftsOf, type Scale, scalesOf, shiftsOf } from './scales';

interface Plot {
  height: number;
  room: Room;
  scales: { main: Scale; own: Scale };
}

/** Columns and lines over named categories, on a plot of this height. */
export function columnOption(figure: ColumnFigure, width: number, height: number): EChartsCoreOption {
  const { series } = figure;
  const room = roomOf(figure, width);
  const plot: Plot = { height, room, scales: scalesOf(figure, room, height) };
  const lines = drawLines(figure, plot);
  const drawn = series.flatMap(one =>
    isColumn(one) ? drawColumn(figure, one, plot) : (lines.get(one) ?? []),
  );
  return {
    ...common,
    grid: { left: 0, right: 0, top: room.above, height },
    xAxis: [names(figure, room), ...series.filter(isHead).map(one => heads(figure, one))],
    yAxis: [
      valueAxis(
        plot.scales.main,
        series.filter(one => !isOnOwnAxis(one)),
      ),
      {
        ...valueAxis(plot.scales.own, series.filter(isOnOwnAxis)),
        position: 'right',
        splitLine: { show: false },
        // Only the top part of this axis is in use, so it needs more steps for a few numbers to appear there.
        splitNumber: 8,
      },
    ],
    dataZoom: room.scrolls ? scrollOver(room.shown) : [],
    series: drawn.map((one, index) => (index ? one : { ...one, markLine: drawLevels(figure) })),
  };
}

const names = ({ categories }: ColumnFigure, { lean }: Room) => ({
  type: 'category',
  data: categories,
  axisTick: { show: false },
  axisLine: { lineStyle: { color: AppColors.grey } },
  axisLabel: { ...words, interval: 0, rotate: lean ? 45 : 0, width: longestName, overflow: 'truncate' },
});

/** Row of texts above the chart, for a series drawn as `texts`. */
const heads = ({ categories }: ColumnFigure, one: Series) => ({
  ...noLine,
  type: 'category',
  position: 'top',
  // Sets the colours one by one: a colour callback would get the index among the visible categories, not among
  // all.
  data: categories.map((_, index) => ({
    value: valueText(one, index) ?? '',
    textStyle: { color: one.colors?.[index] ?? one.color ?? text.color },
  })),
  axisLabel: { ...words, fontFamily: font(10, 'bold').fontFamily, interval: 0 },
});

const valueAxis = ({ min, max, least }: Scale, series: Series[]) => {
  const show = hasMarks({ series });
  return {
    type: 'value',
    min,
    max,
    axisLabel: {
      ...words,
      show,
      showMinLabel: min === 0,
      showMaxLabel: false,
      formatter: (value: number) => (value < least ? '' : String(formatNumber(value))),
    },
    splitLine: { show, showMaxLine: false, lineStyle: { color: AppColors.lineDivider } },
  };
};

/** Position of a column's number; `lift` is set if the number stands above a stacked column. */
function labelOf(
  { stacked, levels, max = Infinity }: ColumnFigure,
  { height, room, scales: { main } }: Plot,
  value: number,
  color: string,
  lift: number | undefined,
) {
  if (lift !== undefined) return { position: 'top', distance: 5, offset: [0, -lift], color: inkOf(color) };
  if (stacked) return { position: 'inside', color: inkOn(color), ...(!value && { show: false }) };
  const length = depthOf(main, height, 0) - depthOf(main, height, Math.min(Math.abs(value), max));
  const position = value < 0 ? 'bottom' : 'top';
  if (!room.upright) return { position, distance: value < 0 ? 3 : 5 };
  const upright = { rotate: 90, align: value < 0 ? 'right' : 'left', verticalAlign: 'middle' };
  // Inside the column at its foot: a number on top could be crossed by the line of a level.
  return levels && value > 0 && length > room.onColumns + 8
    ? { ...upright, position: 'insideBottom', distance: 4, color: inkOn(color) }
    : { ...upright, position, distance: 3 };
}

function drawColumn(figure: ColumnFigure, one: Series, plot: Plot) {
  const { stacked, max = Infinity } = figure;
  const liftAt = (index: number) => liftsOf(figure, plot.scales.main, plot.height, index).get(one);
  return {
    ...lookOf(figure, one),
    type: 'bar',
    stack: stacked ? 'all' : undefined,
    barCategoryGap: '18%',
    barGap: '5%',
    barMaxWidth: Math.max(scaleSize(40), plot.room.onColumns),
    data: colorsOf(figure, one).map((color, index) => {
      const value = asNumber(one.values[index]);
      return value === undefined
        ? '-'
        : // A column higher than the axis is cut off at its end, but still shows its real number.
          {
            value: Math.min(value, max),
            itemStyle: { color },
            label: labelOf(figure, plot, value, color, liftAt(index)),
          };
    }),
  };
}

function drawLines(figure: ColumnFigure, { height, scales }: Plot) {
  const lines = figure.series.filter(isLine);
  const shifts = figure.categories.map((_, index) =>
    shiftsOf(
      lines.map(one => {
        const value = one.quiet ? undefined : asNumber(one.values[index]);
        return value === undefined
          ? undefined
          : depthOf(isOnOwnAxis(one) ? scales.own : scales.main, height, value);
      }),
    ),
  );
  const draw = (one: Series, index: number) => ({
    ...lookOf(figure, one),
    type: 'line',
    yAxisIndex: isOnOwnAxis(one) ? 1 : 0,
    symbol: 'circle',
    symbolSize: 6,
    lineStyle: { width: one.draw === 'points' ? 0 : 2 },
    data: colorsOf(figure, one).map((color, point) => ({
      value: asNumber(one.values[point]) ?? '-',
      itemStyle: { color },
      label: {
        color: inkOf(color),
        // Keeps the number readable if a line runs behind it.
        backgroundColor: 'rgba(255, 255, 255, 0.75)',
        distance: 3,
        offset: [0, shifts[point][index]],
      },
    })),
  });
  return new Map(lines.map((one, index) => [one, draw(one, index)]));
}

const drawLevels = ({ series, levels = [] }: ColumnFigure) => ({
  silent: true,
  symbol: 'none',
  // Over columns, but under the texts of lines.
  z: series.some(isColumn) ? 5 : 1,
  label: { show: false },
  data: levels.map(({ value, color }, index) => ({
    yAxis: value,
    lineStyle: { color: seriesColor(series.length + index, color), type: 'solid', width: 2 },
  })),
});

/** Lets the user drag the chart sideways; the bar below shows that there is more. */
function scrollOver(shown: number) {
  const view = { xAxisIndex: 'all', startValue: 0, endValue: shown - 1, zoomLock: true };
  return [
    {
      ...view,
      type: 'inside',
      // Leaves vertical drags and the mouse wheel to the page, so that it still scrolls.
      preventDefaultMouseMove: false,
      zoomOnMouseWheel: false,
      moveOnMouseWheel: false,
    },
    {
      ...view,
      type: 'slider',
      bottom: 0,
      left: 0,
      right: 0,
      height: scaleSize(6),
      backgroundColor: AppColors.grey1,
      borderColor: AppColors.nothing,
      fillerColor: AppColors.lightGrey,
      brushSelect: false,
      showDataShadow: false,
      showDetail: false,
      handleSize: 0,
      moveHandleSize: 0,
    },
  ];
}
