import { seriesColor } from './colors';
import { type ColumnFigure, type Series, valueText } from './figure';
import { text } from './room';

/** Text style of all labels; the library needs it again in every option that draws text. */
export const words = { color: text.color, fontFamily: text.fontFamily, fontSize: text.fontSize };
export const common = { animation: false, textStyle: words };
export const noLine = { axisLine: { show: false }, axisTick: { show: false } };

export const colorsOf = ({ series, categories }: ColumnFigure, one: Series) =>
  categories.map((_, index) => one.colors?.[index] ?? seriesColor(series.indexOf(one), one.color));

/** Options that a series needs in any chart, whether as columns, bars or a line. */
export const lookOf = ({ series }: ColumnFigure, one: Series) => ({
  name: one.name,
  color: seriesColor(series.indexOf(one), one.color),
  silent: true,
  label: {
    ...words,
    show: !one.quiet,
    formatter: ({ dataIndex }: { dataIndex: number }) => valueText(one, dataIndex) ?? '',
  },
});
