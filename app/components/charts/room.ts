import { font, scaleSize } from '@/theme';

import { type ColumnFigure, type Figure, type Series, valueText } from './figure';

export const text = font(10);
export const lineHeight = Math.ceil(text.fontSize * 1.25);
export const longestName = scaleSize(100);

const least = { column: scaleSize(11), gap: scaleSize(6) };
/** Of the numbers beside an axis. */
const marksWidth = scaleSize(34);
const rowHeight = scaleSize(30);

export const isColumn = ({ draw }: Series) => !draw;
export const isHead = ({ draw }: Series) => draw === 'texts';
export const isLine = ({ draw }: Series) => draw === 'line' || draw === 'points';
export const isOnOwnAxis = (one: Series) => isLine(one) && Boolean(one.ownAxis);

/** Numbers stand beside an axis only where values don't bear their own. */
export const hasMarks = ({ series }: Pick<ColumnFigure, 'series'>) => series.some(({ quiet }) => quiet);
/** What they need over lying bars. */
export const marksAbove = (figure: ColumnFigure) => (hasMarks(figure) ? Math.ceil(lineHeight * 1.6) : 0);

/** Of a letter, in shares of its height: near enough to know whether a text fits. */
export const letterWidth = 0.62;
export const widthOf = (words: string) => Math.ceil(words.length * text.fontSize * letterWidth) + 3;
const widest = (texts: readonly (string | undefined)[]) =>
  Math.max(0, ...texts.map(words => (words ? widthOf(words) : 0)));

/** Of a ring, in shares of its width. */
export const HOLE = 0.55;

/** How many categories are in view, the others are scrolled to, and what their texts need. */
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
  /** Names too wide for their place lean. */
  const lean = longest > each;
  const scrolls = shown < categories.length;
  return {
    shown,
    /** Moved along by the finger, as there are more categories than fit. */
    scrolls,
    lean,
    onColumns,
    /** Numbers too wide for their columns stand upright. */
    upright: !stacked && onColumns > (groups > 1 ? (each - least.gap) / groups : each),
    above: series.some(isHead) ? lineHeight * 1.5 : 0,
    below:
      (lean ? Math.min(longest, longestName) * 0.62 + lineHeight : lineHeight * 1.6) +
      (scrolls ? scaleSize(14) : 0),
  };
}

export type Room = ReturnType<typeof roomOf>;

/** Of the whole picture whose plot is so high. */
export function sizeOf(figure: Figure, width: number, height: number) {
  if ('slices' in figure) return { width: height, height };
  if (figure.lying) return { width, height: marksAbove(figure) + figure.categories.length * rowHeight };
  const { above, below } = roomOf(figure, width);
  return { width, height: Math.ceil(above + height + below) };
}
