import { font, scaleSize } from '@/theme';

import { type ColumnFigure, type Figure, type Series, valueText } from './figure';

export const text = font(10);
export const lineHeight = Math.ceil(text.fontSize * 1.25);
export const longestName = scaleSize(100);

const least = { column: scaleSize(11), gap: scaleSize(6) };
/** Width of the numbers beside an axis. */
const marksWidth = scaleSize(34);
const rowHeight = scaleSize(30);

export const isColumn = ({ draw }: Series) => !draw;
export const isHead = ({ draw }: Series) => draw === 'texts';
export const isLine = ({ draw }: Series) => draw === 'line' || draw === 'points';
export const isOnOwnAxis = (one: Series) => isLine(one) && Boolean(one.ownAxis);

/** An axis has numbers only if a series doesn't show its values on the chart (`quiet`). */
export const hasMarks = ({ series }: Pick<ColumnFigure, 'series'>) => series.some(({ quiet }) => quiet);
/** Height of the axis numbers above horizontal bars. */
export const marksAbove = (figure: ColumnFigure) => (hasMarks(figure) ? Math.ceil(lineHeight * 1.6) : 0);

/** Average width of a letter as a share of the font size: precise enough to tell whether a text fits. */
export const letterWidth = 0.62;
export const widthOf = (words: string) => Math.ceil(words.length * text.fontSize * letterWidth) + 3;
const widest = (texts: readonly (string | undefined)[]) =>
  Math.max(0, ...texts.map(words => (words ? widthOf(words) : 0)));

/** Diameter of the hole in a ring, as a share of the ring's diameter. */
export const HOLE = 0.55;

/**
 * Calculates how many categories fit in the view (the chart scrolls to the others), and how much room their
 * texts need.
 */
export function roomOf(figure: ColumnFigure, width: number) {
  const { categories, series, stacked } = figure;
  const widestOf = (those: Series[]) =>
    widest(those.filter(({ quiet }) => !quiet).flatMap(one => categories.map((_, at) => valueText(one, at))));
  const columns = series.filter(isColumn);
  const groups = stacked ? 1 : columns.length || 1;
  const onColumns = widestOf(columns);
  const axes = [false, true].filter(own => series.some(one => one.quiet && isOnOwnAxis(one) === own));
  const room = width - axes.length * marksWidth;

  const slot = Math.max(
    groups * Math.max(least.column, stacked ? onColumns : 0) + least.gap,
    widestOf(series.filter(isLine)),
    widestOf(series.filter(isHead)) + least.gap / 2,
  );
  const shown = Math.min(categories.length, Math.max(Math.floor(room / slot), 1));
  const each = room / shown;
  const longest = widest(categories);
  /** Names that are too wide for their place are drawn slanted. */
  const lean = longest > each;
  const scrolls = shown < categories.length;
  return {
    shown,
    /** There are more categories than fit, so the chart scrolls sideways. */
    scrolls,
    lean,
    onColumns,
    /** Numbers that are wider than their columns are written vertically. */
    upright: !stacked && onColumns > (groups > 1 ? (each - least.gap) / groups : each),
    above: series.some(isHead) ? lineHeight * 1.5 : 0,
    below:
      (lean ? Math.min(longest, longestName) * 0.62 + lineHeight : lineHeight * 1.6) +
      (scrolls ? scaleSize(14) : 0),
  };
}

export type Room = ReturnType<typeof roomOf>;

/** Size of the whole picture, including labels, for a plot of this height. */
export function sizeOf(figure: Figure, width: number, height: number) {
  if ('slices' in figure) return { width: height, height };
  if (figure.lying) return { width, height: marksAbove(figure) + figure.categories.length * rowHeight };
  const { above, below } = roomOf(figure, width);
  return { width, height: Math.ceil(above + height + below) };
}
