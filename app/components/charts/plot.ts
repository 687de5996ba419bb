import { font, scaleSize } from '@/theme';
import { asNumber, formatNumber } from '@/utils/numbers';

import { type ColumnFigure, type Series, valueText } from './figure';
import { type Scale, scaleOf } from './scale';

export const textStyle = font(10);
const textSize = textStyle.fontSize;
export const lineHeight = Math.ceil(textSize * 1.25);

/** Near enough to know whether a text fits; measuring would cost a second drawing. */
export const widthOf = (text: string) => Math.ceil(text.length * textSize * 0.62) + 3;
const widest = (texts: readonly (string | undefined)[]) =>
  Math.max(0, ...texts.map(text => (text ? widthOf(text) : 0)));

const bars = { min: scaleSize(11), max: scaleSize(40), gap: scaleSize(6) };
const longestName = scaleSize(88);
/** Keeps what reaches the top from touching what stands above. */
const edge = scaleSize(4);
/** Share of the height for lines with an axis of their own. They run above the columns, not across them. */
const ownShare = 0.3;

/** Where an axis lies in the plot, in points from its top. */
export interface Axis extends Scale {
  top: number;
  bottom: number;
  /** Of the numbers beside it; 0 where every value bears its own. */
  marksWidth: number;
}

/** The measures of a chart, in points. Each category has a slot of its own; more than fit are scrolled to. */
export interface Plot extends Slots {
  bar: number;
  main: Axis;
  own: Axis;
  /** Numbers too wide for their columns stand upright. */
  upright: boolean;
  scrolls: boolean;
}

export const isColumn = ({ draw }: Series) => !draw;
export const isLine = ({ draw }: Series) => draw === 'line' || draw === 'points';
export const isText = ({ draw }: Series) => draw === 'texts';

/** Where the columns of one category begin and end, by series; undefined for a missing value. */
export function spansOf({ series, stacked }: ColumnFigure, place: number) {
  let above = 0;
  let below = 0;
  return series.filter(isColumn).map(({ values }) => {
    const value = asNumber(values[place]);
    if (value === undefined) return undefined;
    if (!stacked) return { from: 0, to: value };
    const from = value < 0 ? below : above;
    if (value < 0) below += value;
    else above += value;
    return { from, to: from + value };
  });
}

interface Slots {
  slot: number;
  /** Names too wide for their slots lean. */
  lean: boolean;
  nameWidth: number;
  /** What the first leaning names need at the left of their slots. */
  overhang: number;
}

function slotsOf(names: readonly string[], room: number, least: number): Slots {
  const first = Math.floor(Math.max(least, room / names.length));
  const lean = widest(names) > first;
  const nameWidth = lean ? Math.min(widest(names), longestName) : first;
  const overhang = lean
    ? Math.max(
        0,
        ...names.map((name, at) => Math.min(widthOf(name), nameWidth) * Math.SQRT1_2 - first * (at + 0.5)),
      )
    : 0;
  const left = room - overhang;
  // Of more than fit, the last in view is cut in half: one sees that there are more.
  const shown =
    least * names.length > left ? Math.max(Math.floor(left / least - 0.5), 0) + 0.5 : names.length;
  return { slot: Math.floor(Math.max(least, left / shown)), lean, nameWidth, overhang };
}

export function plotOf(figure: ColumnFigure, width: number, height: number): Plot {
  const { categories, series, stacked, levels = [], max } = figure;
  const columns = series.filter(isColumn);
  const lines = series.filter(one => isLine(one) && !one.ownAxis);
  const ownLines = series.filter(one => isLine(one) && one.ownAxis);

  const numbersOf = (those: Series[]) =>
    those.flatMap(({ values }) => categories.flatMap((_, place) => asNumber(values[place]) ?? []));
  /** Numbers stand beside an axis only where values don't bear their own. */
  const axisOf = (of: Series[], steps: number, values: number[], end?: number) => {
    const scale = scaleOf(values, of.some(({ quiet }) => quiet) ? steps : 0, end);
    return { ...scale, marksWidth: widest(scale.marks.map(mark => String(formatNumber(mark)))) };
  };
  const ends = categories.flatMap((_, place) => spansOf(figure, place).flatMap(span => span?.to ?? []));
  const values = [...ends, ...numbersOf(lines), ...levels.map(({ value }) => value)];
  const main = axisOf([...columns, ...lines], 4, columns.length ? [0, ...values] : values, max);
  const own = axisOf(ownLines, 1, numbersOf(ownLines));

  const widestOn = (those: Series[]) =>
    widest(those.filter(({ quiet }) => !quiet).flatMap(one => categories.map((_, at) => valueText(one, at))));
  const onColumns = widestOn(columns);
  const onLines = widestOn(lines);
  const heads = widestOn(series.filter(isText));

  const groups = stacked ? 1 : columns.length || 1;
  const room = width - main.marksWidth - own.marksWidth;
  const slots = slotsOf(
    categories,
    room,
    Math.max(
      groups * Math.max(bars.min, stacked ? onColumns : 0) + bars.gap,
      onLines,
      widestOn(ownLines),
      heads && heads + bars.gap / 2,
    ),
  );
  const { slot, overhang } = slots;
  const bar = Math.min(Math.max(bars.max, onColumns), (slot - bars.gap) / groups);
  const upright = !stacked && onColumns > (groups > 1 ? bar : slot);

  const headRoom = heads && lineHeight * 1.5;
  const ownRoom = ownLines.length && height * ownShare;
  const labelRoom = Math.max(
    upright ? onColumns : stacked ? 0 : onColumns && lineHeight,
    onLines && lineHeight * 1.5,
  );
  return {
    ...slots,
    bar,
    upright,
    scrolls: overhang + slot * categories.length > room,
    main: {
      ...main,
      top: headRoom + ownRoom + labelRoom + edge,
      bottom: height - (main.min < 0 || !columns.length ? labelRoom : 0),
    },
    own: { ...own, top: headRoom + lineHeight * 1.5, bottom: headRoom + ownRoom - lineHeight / 2 },
  };
}

/** How far below the top of the plot a value lies. What the axis cuts off lies at its end. */
export const depthOf = ({ min, max, top, bottom }: Axis, value: number) =>
  top + ((max - Math.min(Math.max(value, min), max)) / (max - min)) * (bottom - top);
