import { seriesColor } from './colors';
import { type ColumnFigure, type Series, valueText } from './figure';
import { text } from './room';

/** How texts look wherever they stand; the library asks for it again in each place. */
export const words = { color: text.color, fontFamily: text.fontFamily, fontSize: text.fontSize };
export const common = { animation: false, textStyle: words };
export const noLine = { axisLine: { show: false }, axisTick: { show: false } };

export const colorsOf = ({ series, categories }: ColumnFigure, one: Series) =>
  categories.map((_, place) => one.colors?.[place] ?? seriesColor(series.indexOf(one), one.color));

/** What a series has however it is drawn. */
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
