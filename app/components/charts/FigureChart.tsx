import { StyleSheet, Text, View } from 'react-native';

import { AppTexts, font, scaleSize } from '@/theme';
import { asNumber } from '@/utils/numbers';

import { emptySign } from '../lists/parts';
import { ColumnChart } from './ColumnChart';
import { type ColumnFigure, type Figure, summaryOf } from './figure';
import { Legend } from './Legend';
import { PieChart } from './PieChart';
import { RowChart } from './RowChart';

interface Props {
  figure: Figure;
  /** Of the plot or pie itself, in points: title, names and legend come on top. */
  height?: number;
  /** Stands where there is nothing to draw; '' for nothing at all. */
  emptyText?: string;
}

const hasValues = ({ categories, series }: ColumnFigure) =>
  series.some(({ values }) => categories.some((_, place) => asNumber(values[place]) !== undefined));

/** Draws the figures of a report as columns, lines or a pie, and tells them to those who can't see it. */
export function FigureChart({ figure, height = scaleSize(200), emptyText = 'Không có dữ liệu' }: Props) {
  const isPie = 'slices' in figure;
  if (isPie ? !figure.slices.length : !hasValues(figure)) return emptySign(emptyText);
  return (
    <View accessible role="img" aria-label={summaryOf(figure)}>
      <View style={styles.chart} aria-hidden>
        {Boolean(figure.title) && <Text style={styles.title}>{figure.title}</Text>}
        {isPie ? (
          <PieChart figure={figure} height={height} />
        ) : (
          <>
            {Boolean(figure.unit) && <Text style={styles.unit}>{figure.unit}</Text>}
            {figure.lying ? <RowChart figure={figure} /> : <ColumnChart figure={figure} height={height} />}
            <Legend {...figure} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: scaleSize(6) },
  title: { ...AppTexts.heading, textAlign: 'center' },
  unit: font(11, 'italic'),
});
