/*
 * Turns a figure into the option object that ECharts draws, for columns with lines, for lying bars
 * and for pies. For columns and lines the order of steps matters: the values that count are
 * gathered first, then the pixels their labels need, from both the range of each axis, and from
 * the ranges the place of every number. Columns, lines and bars share `lookOf` for name, colour
 * and label text, while pies take theirs from `sharesOf`. Nothing is kept between calls, so each
 * one builds its option afresh from its arguments.
 */
import type { EChartsCoreOption } from 'echarts/core';

import { AppColors, font, scaleSize } from '@/theme';
import { asNumber, formatNumber } from '@/utils/numbers';

import { inkOf, inkOn, seriesColor } from './colors';
import { type ColumnFigure, type PieFigure, type Series, sharesOf, valueText } from './figure';
import {
  isColumn,
  isHead,
  isLine,
  isOnOwnAxis,
  lineHeight,
  longestName,
  type Range,
  rangeOf,
  roomOf,
  shiftsOf,
  text,
} from './room';

/** Share of the height for lines with an axis of their own. They run above the columns, not across them. */
const ownShare = 0.3;

const words = { color: text.color, fontFamily: text.fontFamily, fontSize: text.fontSize };
const still = { animation: false, textStyle: words };
const bare = { axisLine: { show: false }, axisTick: { show: false } };

const sumOf = (values: number[]) => values.reduce((sum, value) => sum + value, 0);
/**
 * Walks the categories rather than the values, so values beyond the last category don't stretch
 * the axis, and missing ones drop out instead of counting as 0.
 */
const numbersOf = ({ categories }: ColumnFigure, those: Series[]) =>
  those.flatMap(({ values }) => categories.flatMap((_, place) => asNumber(values[place]) ?? []));

/** How high and how deep the columns reach. */
function endsOf(figure: ColumnFigure): number[] {
  const columns = figure.series.filter(isColumn);
  // Without columns no 0 is added, so lines alone don't force the axis down to zero.
  if (!columns.length) return [];
  if (!figure.stacked) return [0, ...numbersOf(figure, columns)];
  return figure.categories.flatMap((_, place) => {
    // Positive and negative pieces pile up on opposite sides of zero, so they are summed apart: 5,
    // 3 and -2 give 8 and -2, not 6. A missing piece adds nothing.
    const values = columns.map(one => asNumber(one.values[place]) ?? 0);
    return [sumOf(values.filter(value => value > 0)), sumOf(values.filter(value => value < 0))];
  });
}

/** What all series have, however they are drawn. */
const lookOf = ({ series, categories }: ColumnFigure, one: Series) => {
  // The index is that in the figure's full list, so a series keeps its colour whatever else is
  // drawn. `one` must be the very object from that list, as `indexOf` compares by identity.
  const color = seriesColor(series.indexOf(one), one.color);
  // `colors` is no chart option: callers take it out before they spread the rest, and use it for
  // the single values.
  return {
    name: one.name,
    color,
    silent: true,
    label: {
      ...words,
      show: !one.quiet,
      formatter: ({ dataIndex }: { dataIndex: number }) => valueText(one, dataIndex) ?? '',
    },
    colors: categories.map((_, place) => one.colors?.[place] ?? color),
  };
};

/** Its numbers end where the values do. */
const valueAxis = ({ min, max }: Range, those: Series[], values: number[], rest: object = {}) => {
  const show = those.some(({ quiet }) => quiet);
  // With no values this is Infinity, so the formatter below blanks every mark.
  const least = Math.min(...values);
  return {
    ...{ type: 'value', min, max },
    axisLabel: {
      ...words,
      ...{ show, showMinLabel: min === 0, showMaxLabel: false },
      // Room left for labels can push the axis below the lowest value. With values from 40 and an
      // axis from 30, the mark at 30 stays blank.
      formatter: (value: number) => (value < least ? '' : String(formatNumber(value))),
    },
    splitLine: { show, showMaxLine: false, lineStyle: { color: AppColors.lineDivider } },
    ...rest,
  };
};

/** Columns and lines over named categories, on a plot of this height. */
export function columnOption(figure: ColumnFigure, width: number, height: number): EChartsCoreOption {
  const { categories, series, stacked, levels = [], max = Infinity } = figure;
  const room = roomOf(figure, width);
  const drawn = series.filter(one => !isHead(one));
  const own = drawn.filter(isOnOwnAxis);
  const shared = drawn.filter(one => !isOnOwnAxis(one));
  const sharedLines = shared.filter(isLine);

  // Capped like the columns themselves: with a `max` of 100, a value of 130 counts as 100 and
  // doesn't lengthen the axis.
  const values = [
    ...endsOf(figure),
    ...numbersOf(figure, sharedLines),
    ...levels.map(({ value }) => value),
  ].map(value => Math.min(value, max));
  // Pixels for the numbers on columns: upright ones need their whole length, level ones a single
  // line, and stacked ones none unless upright, as they stand inside.
  const onColumns = room.upright ? room.onColumns : !stacked && room.onColumns ? lineHeight : 0;
  const onLines = sharedLines.some(({ quiet }) => !quiet) ? lineHeight * 1.5 : 0;
  const labels = Math.max(onColumns, onLines) + 3;
  const ownHeight = own.length ? height * ownShare : 0;
  // Zero without negative values needs no room beneath it. Otherwise, as with lines at 40 and 55
  // or a column at -2, labels may hang below the lowest point.
  const below = !values.includes(0) || Math.min(...values) < 0 ? labels : 0;
  const main = rangeOf(values, height, labels + ownHeight, below);
  const ownValues = numbersOf(figure, own);
  // The large last argument keeps these lines in the top part: at a height of 200 their share is
  // 60, so 145 is passed for below.
  const ownRange = rangeOf(ownValues, height, lineHeight * 1.5, height - ownHeight + 5);

  const depthOf = (one: Series, place: number) => {
    const range = own.includes(one) ? ownRange : main;
    const value = asNumber(one.values[place]);
    // Quiet lines write no number, so they must not push the others' numbers aside. Otherwise the
    // result is in pixels from the top: 75 on an axis from 0 to 100, 200 high, gives 50.
    return value === undefined || one.quiet
      ? undefined
      : ((range.max - value) * height) / (range.max - range.min);
  };
  // Lines of both axes go in together, since their numbers share one plot and could collide.
  // `drawLine` finds its shift by the position in this list, so both must use the same order.
  const lines = drawn.filter(isLine);
  const shifts = categories.map((_, place) => shiftsOf(lines.map(one => depthOf(one, place))));

  const drawColumns = (one: Series) => {
    const { colors, ...look } = lookOf(figure, one);
    const labelOf = (value: number, color: string) => {
      // Lower pieces have no room for their number; pressing tells it.
      const fits = (Math.abs(value) * height) / (main.max - main.min) >= lineHeight;
      // A label on a value overrides the one of its series, so `quiet` has to be checked again
      // here.
      if (stacked) return { position: 'inside', color: inkOn(color), show: !one.quiet && fits };
      const upright = { rotate: 90, align: value < 0 ? 'right' : 'left', verticalAlign: 'middle' };
      return { position: value < 0 ? 'bottom' : 'top', distance: 3, ...(room.upright && upright) };
    };
    return {
      ...look,
      type: 'bar',
      stack: stacked ? 'all' : undefined,
      ...{ barCategoryGap: '18%', barGap: '5%', barMaxWidth: Math.max(scaleSize(40), room.onColumns) },
      data: colors.map((color, place) => {
        // ECharts reads '-' as no data and leaves a gap, where 0 would draw a column with a
        // number.
        const value = asNumber(one.values[place]);
        // What the axis cuts off ends with it, and keeps its number.
        return value === undefined
          ? '-'
          : { value: Math.min(value, max), itemStyle: { color }, label: labelOf(value, color) };
      }),
    };
  };
  const drawLine = (one: Series) => {
    const { colors, ...look } = lookOf(figure, one);
    return {
      ...look,
      type: 'line',
      yAxisIndex: own.includes(one) ? 1 : 0,
      ...{ symbol: 'circle', symbolSize: 6, lineStyle: { width: one.draw === 'points' ? 0 : 2 } },
      data: colors.map((color, place) => ({
        value: asNumber(one.values[place]) ?? '-',
        itemStyle: { color },
        label: {
          color: inkOf(color),
          // Lines that run behind it leave it readable.
          backgroundColor: 'rgba(255, 255, 255, 0.75)',
          ...{ distance: 3, offset: [0, shifts[place][lines.indexOf(one)]] },
        },
      })),
    };
  };
  // Mark lines need a series to carry them, so the first drawn one gets all levels. Their colours
  // go on after those of the series: with three series, the first level takes the fourth colour.
  const markLine = {
    ...{ silent: true, symbol: 'none', label: { show: false } },
    data: levels.map(({ value, color }, index) => ({
      yAxis: value,
      lineStyle: { color: seriesColor(series.length + index, color), type: 'solid', width: 2 },
    })),
  };
  // The order of axes counts: series use the first x axis by default, so the names precede the
  // rows of texts, and `yAxisIndex` 0 and 1 mean the shared axis and the lines' own.
  return {
    ...still,
    grid: { left: 0, right: 0, top: room.above, height },
    xAxis: [
      {
        type: 'category',
        data: categories,
        axisTick: { show: false },
        axisLine: { lineStyle: { color: AppColors.grey } },
        axisLabel: {
          ...words,
          ...{ interval: 0, rotate: room.lean ? 45 : 0, width: longestName, overflow: 'truncate' },
        },
      },
      ...series.filter(isHead).map(one => ({
        ...bare,
        type: 'category',
        position: 'top',
        data: categories.map((_, place) => valueText(one, place) ?? ''),
        axisLabel: {
          ...words,
          fontFamily: font(10, 'bold').fontFamily,
          interval: 0,
          color: (_: string, place: number) => one.colors?.[place] ?? one.color ?? text.color,
        },
      })),
    ],
    yAxis: [
      valueAxis(main, shared, values),
      // Its part of the height bears few of so many marks.
      valueAxis(ownRange, own, ownValues, { position: 'right', splitLine: { show: false }, splitNumber: 8 }),
    ],
    dataZoom: room.shown < categories.length ? scrollOver(room.shown) : [],
    series: drawn.map((one, index) => ({
      ...(isColumn(one) ? drawColumns(one) : drawLine(one)),
      markLine: index ? undefined : markLine,
    })),
  };
}

/** A finger on the chart moves it along; the bar below tells that there is more. */
function scrollOver(shown: number) {
  // Both ends are included, so 8 shown categories run from 0 to 7. 'all' moves the rows of texts
  // along with the names, and `zoomLock` lets the window slide but not change its width.
  const view = { xAxisIndex: 'all', startValue: 0, endValue: shown - 1, zoomLock: true };
  return [
    {
      ...{ ...view, type: 'inside' },
      // The page goes on scrolling under the finger and the wheel.
      ...{ preventDefaultMouseMove: false, zoomOnMouseWheel: false, moveOnMouseWheel: false },
    },
    {
      ...{ ...view, type: 'slider', bottom: 0, height: scaleSize(6), left: 0, right: 0 },
      ...{ brushSelect: false, showDataShadow: false, showDetail: false, handleSize: 0, moveHandleSize: 0 },
      ...{
        backgroundColor: AppColors.grey1,
        borderColor: AppColors.nothing,
        fillerColor: AppColors.lightGrey,
      },
    },
  ];
}

/** A bar for each category, one series drawn over the other: what is used of what was planned. */
export const barOption = (figure: ColumnFigure): EChartsCoreOption => ({
  ...still,
  grid: { left: 0, right: scaleSize(52), top: 0, bottom: 0 },
  xAxis: { type: 'value', show: false, min: 0, max: figure.max },
  yAxis: {
    ...{ ...bare, type: 'category', data: figure.categories, inverse: true },
    axisLabel: { ...words, ...{ fontSize: font(11).fontSize, width: longestName, overflow: 'break' } },
  },
  series: figure.series.map(one => {
    // `label` is taken out to add its position. Its formatter reads the figure, not the drawn
    // data, so a negative value has no length but keeps its number, and a missing one has no text.
    const { colors, label, ...look } = lookOf(figure, one);
    return {
      ...{ ...look, type: 'bar', barGap: '-100%', barCategoryGap: '25%' },
      label: { ...label, position: 'right' },
      data: colors.map((color, place) => ({
        value: Math.max(asNumber(one.values[place]) ?? 0, 0),
        itemStyle: { color },
      })),
    };
  }),
});

/** In percent. Narrower slices have no room for a text; the list below says it. */
const leastLabelled = 6;

export function pieOption({ slices, ring }: PieFigure): EChartsCoreOption {
  const shares = sharesOf(slices);
  // A slice that fills the circle would show its own border as a white seam, so it gets none.
  const whole = shares.some(({ percent }) => percent === 100);
  return {
    ...still,
    series: {
      ...{ type: 'pie', silent: true, radius: [ring ? '55%' : 0, '100%'], labelLine: { show: false } },
      itemStyle: { borderColor: AppColors.white, borderWidth: whole ? 0 : 1 },
      data: shares.map(({ name, value, color, label, percent }) => ({
        ...{ name, value, itemStyle: { color } },
        label: {
          ...{ ...words, color: inkOn(color), position: 'inside' },
          ...{ show: percent >= leastLabelled, formatter: () => label },
        },
      })),
    },
  };
}
