import { asNumber } from '@/utils/numbers';

import { seriesColor } from './colors';
import { type ColumnFigure, type Series, valueText } from './figure';
import { depthOf, isColumn, isLine, lineHeight, type Plot, spansOf } from './plot';

/** How one value looks, wherever it stands. */
const lookOf = (figure: ColumnFigure, one: Series, place: number) => ({
  color: seriesColor(figure.series.indexOf(one), one.colors?.[place] ?? one.color),
  text: one.quiet ? undefined : valueText(one, place),
});

/** The columns of one category, from the left edge of its slot and the top of the plot. */
export function columnsAt(figure: ColumnFigure, { slot, bar, main }: Plot, place: number) {
  const spans = spansOf(figure, place);
  const left = (slot - bar * (figure.stacked ? 1 : spans.length)) / 2;
  return figure.series.filter(isColumn).flatMap((one, index) => {
    const span = spans[index];
    if (!span) return [];
    const ends = [depthOf(main, span.from), depthOf(main, span.to)];
    return {
      ...lookOf(figure, one, place),
      x: left + (figure.stacked ? 0 : index * bar),
      top: Math.min(...ends),
      bottom: Math.max(...ends),
      negative: span.to < span.from,
    };
  });
}

/** The points of one category, each with its line's way from the point before and to the next. */
export function pointsAt(figure: ColumnFigure, { slot, main, own }: Plot, place: number) {
  const depth = (one: Series, at: number) => {
    const value = at < figure.categories.length ? asNumber(one.values[at]) : undefined;
    return value === undefined ? undefined : depthOf(one.ownAxis ? own : main, value);
  };
  const middle = slot / 2;
  return figure.series.filter(isLine).flatMap(one => {
    const y = depth(one, place);
    if (y === undefined) return [];
    const before = depth(one, place - 1);
    const after = depth(one, place + 1);
    const start = before === undefined ? '' : `M${-middle} ${before}L${middle} ${y}`;
    const end = after === undefined ? '' : `M${middle} ${y}L${slot + middle} ${after}`;
    return {
      ...lookOf(figure, one, place),
      y,
      way: one.draw === 'line' ? start + end : '',
      lineColor: seriesColor(figure.series.indexOf(one), one.color),
    };
  });
}

/** Where the texts of a slot's points stand: above them, the lowest of several below, none over another. */
export function spread<T extends { y: number }>(points: readonly T[]): T[] {
  let free = -Infinity;
  return [...points]
    .sort((a, b) => a.y - b.y)
    .map((point, index) => {
      const below = index > 0 && index === points.length - 1;
      const y = Math.max(point.y + (below ? 0.9 : -0.9) * lineHeight, free);
      free = y + lineHeight;
      return { ...point, y };
    });
}
