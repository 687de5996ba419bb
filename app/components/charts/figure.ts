import { asNumber, formatNumber, type Numeric, percentOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';
import { toDecimals } from '@/utils/rounding';

import type { TooltipLine } from '../layers/Tooltip';
import { seriesColor } from './colors';

/** What a chart shows. A feature makes it by a pure function; `FigureChart` draws it. */
export type Figure = ColumnFigure | PieFigure;

export interface ColumnFigure {
  title?: string;
  /** Of the amounts, such as "Tỷ VNĐ". */
  unit?: string;
  /** What stands side by side: branches, months, hours. */
  categories: readonly string[];
  series: readonly Series[];
  /** The columns of a category stand on one another, the first series lowest. */
  stacked?: boolean;
  /** Every series lies as bars, those of a category over one another, the first series lowest. */
  lying?: boolean;
  /** Lines across the whole chart, such as a limit or an average. */
  levels?: readonly Level[];
  /** Where the value axis ends, whatever the values. */
  max?: number;
}

export interface Series {
  name: string;
  /** One for each category; a missing one leaves a gap. */
  values: readonly Numeric[];
  /** Columns, unless said otherwise. Texts stand in a row above everything. */
  draw?: 'line' | 'points' | 'texts';
  color?: string;
  /** Of single values, such as those below their plan. */
  colors?: readonly (string | undefined)[];
  /** Written right behind its numbers, such as "%". */
  unit?: string;
  /** Written in place of the numbers. */
  labels?: readonly (string | undefined)[];
  /** Its numbers are told when their category is pressed, but not written on the chart. */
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

/** What is written for a value; undefined where it is missing. */
export function valueText({ values, labels, unit = '' }: Series, place: number): string | undefined {
  const value = asNumber(values[place]);
  return value === undefined ? undefined : (labels?.[place] ?? `${formatNumber(value)}${unit}`);
}

/** All that is known of a category. */
export const detailsOf = ({ categories, series }: ColumnFigure, place: number): TooltipLine[] => [
  [categories[place], ''],
  ...series.map((one): TooltipLine => [one.name, valueText(one, place)]),
];

export interface Share {
  name: string;
  color: string;
  /** Never below 0: less than nothing is no slice. */
  value: number;
  percent: number;
  label: string;
}

export function sharesOf(slices: readonly Slice[]): Share[] {
  const values = slices.map(({ value }) => Math.max(asNumber(value) ?? 0, 0));
  const total = values.reduce((sum, value) => sum + value, 0);
  return slices.map(({ name, color, label }, place) => {
    const percent = percentOf(values[place], total);
    return {
      name,
      color: seriesColor(place, color),
      value: values[place],
      percent: percent ?? 0,
      label: label ?? (percent === undefined ? '' : `${formatNumber(toDecimals(percent, 1))}%`),
    };
  });
}

/** The figure in words, for those who hear it. */
export function summaryOf(figure: Figure): string {
  const lines =
    'slices' in figure
      ? sharesOf(figure.slices).map(({ name, value, label }) =>
          phrase`${name}: ${formatNumber(value)} ${label}`.trim(),
        )
      : [
          ...figure.categories.map((category, place) => {
            const values = figure.series.map(one => [one.name, valueText(one, place)]);
            return phrase`${category}: ${values.flatMap(([name, text]) => (text ? phrase`${name} ${text}` : [])).join(', ')}`;
          }),
          ...(figure.levels ?? []).map(({ name, value }) => `${name} ${formatNumber(value)}`),
        ];
  return [figure.title, ...lines].filter(Boolean).join('. ');
}
