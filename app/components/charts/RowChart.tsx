import { type DimensionValue, StyleSheet, Text, View } from 'react-native';

import { AppTexts, font, scaleSize } from '@/theme';
import { asNumber } from '@/utils/numbers';

import { Tooltip } from '../layers/Tooltip';
import { inkOf, seriesColor } from './colors';
import { type ColumnFigure, detailsOf, valueText } from './figure';

/** A bar for each category, one series drawn over the other: what is used of what was planned. */
export function RowChart({ figure }: { figure: ColumnFigure }) {
  const { categories, series, max = 0 } = figure;
  const numbers = series.flatMap(({ values }) => values.map(value => asNumber(value) ?? 0));
  const longest = Math.max(max, ...numbers) || 1;
  return categories.map((category, place) => (
    <Tooltip key={place} style={styles.row} lines={detailsOf(figure, place)}>
      <Text style={styles.name} numberOfLines={2}>
        {category}
      </Text>
      <View style={styles.track}>
        {series.map((one, index) => {
          const color = seriesColor(index, one.colors?.[place] ?? one.color);
          const width: DimensionValue = `${(Math.max(asNumber(one.values[place]) ?? 0, 0) / longest) * 100}%`;
          return (
            <View key={index} style={styles.bar}>
              <View style={{ backgroundColor: color, width }} />
              {!one.quiet && (
                <Text style={[styles.value, { color: inkOf(color) }]}>{valueText(one, place)}</Text>
              )}
            </View>
          );
        })}
      </View>
    </Tooltip>
  ));
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8), height: scaleSize(30) },
  name: { ...AppTexts.small, textAlign: 'right', width: '22%' },
  track: { alignSelf: 'stretch', flex: 1 },
  // At the right, room for the number of the longest.
  bar: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    marginRight: scaleSize(52),
    marginVertical: scaleSize(4),
  },
  value: { ...font(11, 'bold'), alignSelf: 'center', marginLeft: scaleSize(5) },
});
