import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppTexts, font, scaleSize, screenWidth } from '@/theme';
import { asNumber } from '@/utils/numbers';

import { DataPlaceholder, type WhyEmpty } from '../placeholders/EmptyState';
import { loadedWhenDrawn } from '../screens/loadedWhenDrawn';
import { type ColumnFigure, type Figure, summaryOf } from './figure';
import { Legend, SliceList, Sum } from './Legend';
import { sizeOf } from './room';

interface Props extends Pick<WhyEmpty, 'dataSource'> {
  figure: Figure;
  /** Height of the plot or pie in points, without title, names and legend. */
  height?: number;
  /** Text shown if there is nothing to draw; '' shows none. */
  emptyText?: string;
}

const hasValues = ({ categories, series }: ColumnFigure) =>
  series.some(({ values }) => categories.some((_, index) => asNumber(values[index]) !== undefined));

/** The library that draws is large: the first chart loads it. */
const Drawing = loadedWhenDrawn(() => import('./Drawing'));

/** Draws the figures of a report as columns, lines or a pie, and describes them to screen readers. */
export function FigureChart({
  dataSource,
  figure,
  height = scaleSize(200),
  emptyText = 'Không có dữ liệu',
}: Props) {
  const [width, setWidth] = useState(screenWidth);
  const isPie = 'slices' in figure;
  if (isPie ? !figure.slices.length : !hasValues(figure))
    return <DataPlaceholder dataSource={dataSource} emptyText={emptyText} />;
  const size = sizeOf(figure, width, height);
  return (
    <View accessible role="img" aria-label={summaryOf(figure)}>
      <View
        style={styles.chart}
        aria-hidden
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {Boolean(figure.title) && <Text style={styles.title}>{figure.title}</Text>}
        {!isPie && Boolean(figure.unit) && <Text style={styles.unit}>{figure.unit}</Text>}
        <View style={[styles.picture, size]}>
          <Drawing figure={figure} size={size} height={height} />
          {isPie && figure.ring && <Sum of={figure} height={height} />}
        </View>
        {isPie ? <SliceList {...figure} /> : <Legend {...figure} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: scaleSize(6) },
  title: { ...AppTexts.heading, textAlign: 'center' },
  unit: font(11, 'italic'),
  picture: { alignSelf: 'center' },
});
