import { asNumber, formatNumber, type Numeric, percentOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';
import { toDecimals } from '@/utils/rounding';

import type { TooltipLine } from '../layers/Tooltip';
import { seriesColor } from './colors';

/** What a chart shows. A feature makes it by a pure function; `FigureChart` draws it. */
export type Figure = ColumnFigure | PieFigure;

export interface ColumnFigure {
  title?: string;
  /** Unit of the values, such as "Tỷ VNĐ" (billion dong). */
  unit?: string;
  /** Names along the axis, such as branches, months or hours. */
  categories: readonly string[];
  series: readonly Series[];
  /** The columns of a category stand on one another, the first series lowest. */
  stacked?: boolean;
  /** Draws all series as horizontal bars; those of a category overlap, with the first series at the back. */
  lying?: boolean;
  /** Lines across the whole chart, such as a limit or an average. */
  levels?: readonly Level[];
  /** Upper limit of the value axis: higher values are cut off there. */
  max?: number;
}

export interface Series {
  name: string;
  /** One for each category; a missing one leaves a gap. */
  values: readonly Numeric[];
  /** Columns by default; `texts` are a row of labels above the chart. */
  draw?: 'line' | 'points' | 'texts';
  color?: string;
  /** Colours of single values, such as those below their plan; undefined for the usual colour. */
  colors?: readonly (string | undefined)[];
  /** Written right behind its numbers, such as "%". */
  unit?: string;
  /** Texts shown instead of the numbers. With '', the chart shows none, but tooltips and screen readers have the number. */
  labels?: readonly (string | undefined)[];
  /** Shows the numbers only when their category is pressed, not on the chart. */
  quiet?: boolean;
  /** Lines only: measured on an axis of its own, such as percentages beside amounts. */
  ownAxis?: boolean;
}

export interface Level {
  name: string;
  value: number;
  color?: string;
}

export interface PieFigure {
  title?: string;
  slices: readonly Slice[];
  /** Leaves the middle free for the total. */
  ring?: boolean;
}

export interface Slice {
  name: string;
  value: Numeric;
  color?: string;
  /** Written on the slice in place of its share. */
  label?: string;
}

/** Text for a value on the chart; undefined if the value is missing. */
export function valueText({ values, labels, unit = '' }: Series, index: number): string | undefined {
  const value = asNumber(values[index]);
  return value === undefined ? undefined : (labels?.[index] ?? `${formatNumber(value)}${unit}`);
}

/** Text for tooltips and screen readers, with the numbers that the chart leaves out. */
const fullText = (series: Series, index: number) =>
  valueText(series, index) || valueText({ ...series, labels: undefined }, index);

/** Lines of the tooltip for a category: its name and the value of each series. */
export const detailsOf = ({ categories, series }: ColumnFigure, index: number): TooltipLine[] => [
  [categories[index], ''],
  ...series.map((one): TooltipLine => [one.name, fullText(one, index)]),
];

export interface Share {
  name: string;
  color: string;
  /** Never below 0, as a slice can't be negative. */
  value: number;
  percent: number;
  label: string;
}

export function sharesOf(slices: readonly Slice[]): Share[] {
  const values = slices.map(({ value }) => Math.max(asNumber(value) ?? 0, 0));
  const total = values.reduce((sum, value) => sum + value, 0);
  return slices.map(({ name, color, label }, index) => {
    const percent = percentOf(values[index], total);
    return {
      name,
      color: seriesColor(index, color),
      value: values[index],
      percent: percent ?? 0,
      label: label ?? (percent === undefined ? '' : `${formatNumber(toDecimals(percent, 1))}%`),
    };
  });
}

/** Describes the chart in words, for screen readers. */
export function summaryOf(figure: Figure): string {
  const lines =
    'slices' in figure
      ? sharesOf(figure.slices).map(({ name, value, label }) =>
          phrase`${name}: ${formatNumber(value)} ${label}`.trim(),
        )
      : [
          ...figure.categories.map((category, index) => {
            const values = figure.series.map(one => [one.name, fullText(one, index)]);
            return phrase`${category}: ${values.flatMap(([name, text]) => (text ? phrase`${name} ${text}` : [])).join(', ')}`;
          }),
          ...(figure.levels ?? []).map(({ name, value }) => `${name} ${formatNumber(value)}`),
        ];
  return [figure.title, ...lines].filter(Boolean).join('. ');
}
