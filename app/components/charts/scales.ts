import { asNumber } from '@/utils/numbers';

import { type ColumnFigure, type Series, valueText } from './figure';
import { isColumn, isLine, isOnOwnAxis, lineHeight, type Room } from './room';

/** Share of the height for lines with an axis of their own. They run above the columns, not across them. */
const ownShare = 0.3;

export interface Scale {
  min: number;
  max: number;
  /** Lowest value on the axis. */
  least: number;
}

/**
 * Axis for these values on a plot that is `length` points high, with `above` and `below` points left free at
 * its ends.
 */
export function scaleOf(values: readonly number[], length: number, above: number, below: number): Scale {
  const least = values.length ? Math.min(...values) : 0;
  // Values that are all the same still need a length.
  const most = Math.max(least, ...values) > least ? Math.max(...values) : least + 1;
  const point = (most - least) / (length - above - below);
  return { min: least - below * point, max: most + above * point, least };
}

const sumOf = (values: number[]) => values.reduce((sum, value) => sum + value, 0);
const numbersOf = ({ categories }: ColumnFigure, those: Series[]) =>
  those.flatMap(({ values }) => categories.flatMap((_, index) => asNumber(values[index]) ?? []));

/** Values at which the columns end; in a stacked chart these are the sums of each category. */
function endsOf(figure: ColumnFigure, columns: Series[]): number[] {
  if (!columns.length) return [];
  if (!figure.stacked) return [0, ...numbersOf(figure, columns)];
  return figure.categories.flatMap((_, index) => {
    const values = columns.map(one => asNumber(one.values[index]) ?? 0);
    return [sumOf(values.filter(value => value > 0)), sumOf(values.filter(value => value < 0))];
  });
}

/**
 * Numbers of a stacked column that are too high for their pieces stand above the column, one over the other.
 * Returns how far each of them is moved up from the top of its piece.
 */
export function liftsOf(figure: ColumnFigure, scale: Scale, height: number, index: number) {
  const lifts = new Map<Series, number>();
  if (!figure.stacked) return lifts;
  const depth = (value: number) => depthOf(scale, height, value);
  const pieces = figure.series
    .filter(isColumn)
    .map(one => ({ one, value: asNumber(one.values[index]) ?? 0 }));
  const levels = (figure.levels ?? []).map(({ value }) => depth(value));
  let foot = depth(sumOf(pieces.map(({ value }) => Math.max(value, 0))));
  let top = 0;
  for (const { one, value } of pieces) {
    top += Math.max(value, 0);
    const isLow = depth(0) - depth(Math.abs(value)) < lineHeight;
    if (!value || !isLow || one.quiet || !valueText(one, index)) continue;
    // Moves the number above a level's line, which would cross it out.
    foot = levels.find(level => level <= foot && level > foot - lineHeight - 3) ?? foot;
    lifts.set(one, depth(top) - foot);
    foot -= lineHeight;
  }
  return lifts;
}

/**
 * The axes: `main` for columns and lines, `own` for lines with an axis of their own, which run above the
 * others.
 */
export function scalesOf(figure: ColumnFigure, { upright, onColumns }: Room, height: number) {
  const { series, stacked, levels = [], max = Infinity } = figure;
  const columns = series.filter(isColumn);
  const lines = series.filter(one => isLine(one) && !isOnOwnAxis(one));
  const own = series.filter(isOnOwnAxis);
  const values = [
    ...endsOf(figure, columns),
    ...numbersOf(figure, lines),
    ...levels.map(({ value }) => value),
  ].map(value => Math.min(value, max));

  const aboveColumns = upright ? onColumns : !stacked && onColumns ? lineHeight : 0;
  const aboveLines = lines.some(({ quiet }) => !quiet) ? lineHeight * 1.5 : 0;
  const labels = Math.max(aboveColumns, aboveLines) + 3;
  const ownHeight = own.length ? height * ownShare : 0;
  const below = !columns.length || Math.min(...values) < 0 ? labels : 0;
  /** Leaves room for the numbers above stacked columns; the lower the columns get, the more there can be. */
  const mainWith = (lifted: number): Scale => {
    const scale = scaleOf(values, height, labels + lifted * lineHeight + ownHeight, below);
    const most = Math.max(0, ...figure.categories.map((_, at) => liftsOf(figure, scale, height, at).size));
    return most > lifted ? mainWith(most) : scale;
  };
  return {
    main: mainWith(0),
    own: scaleOf(numbersOf(figure, own), height, lineHeight * 1.5, height - ownHeight + 5),
  };
}

export const depthOf = ({ min, max }: Scale, height: number, value: number) =>
  ((max - value) * height) / (max - min);

/**
 * Returns how far to move each label of a category's points from its usual place above the point, so that
 * labels don't overlap; the lowest of several goes below its point. `depths` are the points' distances from the
 * top.
 */
export function shiftsOf(depths: readonly (number | undefined)[]): number[] {
  const shifts = depths.map(() => 0);
  const order = depths
    .flatMap((depth, index) => (depth === undefined ? [] : { depth, index }))
    .sort((a, b) => a.depth - b.depth);
  let free = -Infinity;
  order.forEach(({ depth, index }, rank) => {
    const below = rank > 0 && rank === order.length - 1;
    const wanted = depth + (below ? lineHeight * 1.9 : 0);
    shifts[index] = Math.max(wanted, free) - depth;
    free = depth + shifts[index] + lineHeight;
  });
  return shifts;
}
