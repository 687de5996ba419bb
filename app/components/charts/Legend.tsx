import { StyleSheet, Text, View } from 'react-native';

import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { seriesColor } from './colors';
import { type ColumnFigure, type PieFigure, type Series, sharesOf } from './figure';
import { HOLE, letterWidth } from './room';

const Swatch = ({ color, draw }: { color: string; draw?: Series['draw'] }) => (
  <View
    style={[
      styles.swatch,
      draw === 'line' && styles.line,
      draw === 'points' && styles.point,
      { backgroundColor: color },
    ]}
  />
);

/** Explains the colours, if there is more than one. */
export function Legend({ series, levels = [] }: ColumnFigure) {
  const entries = [
    ...series.map(({ name, draw, color }, index) => ({ name, draw, color: seriesColor(index, color) })),
    ...levels.map(({ name, value, color }, index) => ({
      name: `${name} ${formatNumber(value)}`,
      draw: 'line' as const,
      color: seriesColor(series.length + index, color),
    })),
  ].filter(({ draw }) => draw !== 'texts');
  return entries.length < 2 ? null : (
    <View style={styles.legend}>
      {entries.map(({ name, draw, color }, index) => (
        <View key={index} style={styles.entry}>
          <Swatch color={color} draw={draw} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

/** The slices of a pie, with their values. */
export const SliceList = ({ slices }: PieFigure) =>
  sharesOf(slices).map(({ name, color, value, label }, index) => (
    <View key={index} style={styles.row}>
      <Swatch color={color} />
      <Text style={styles.wide}>{name}</Text>
      <Text style={styles.value}>{formatNumber(value)}</Text>
      <Text style={styles.share}>{label}</Text>
    </View>
  ));

/** Total in the middle of a ring of this height; its font shrinks to fit a small ring. */
export function Sum({ of: { slices }, height }: { of: PieFigure; height: number }) {
  const sum = String(formatNumber(sharesOf(slices).reduce((total, { value }) => total + value, 0)));
  const largest = (0.9 * HOLE * height) / (sum.length * letterWidth);
  return (
    <View style={styles.middle}>
      <Text style={[AppTexts.heading, { fontSize: Math.min(AppTexts.heading.fontSize, largest) }]}>
        {sum}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { columnGap: scaleSize(14), flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  entry: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(5) },
  swatch: { borderRadius: 2, height: scaleSize(12), width: scaleSize(12) },
  line: { height: scaleSize(3) },
  point: { borderRadius: scaleSize(4), height: scaleSize(8), width: scaleSize(8) },
  name: AppTexts.small,
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8), paddingVertical: scaleSize(3) },
  wide: { ...AppTexts.small, flex: 1 },
  value: { ...commonStyles.amount, textAlign: 'right' },
  share: { ...AppTexts.note, minWidth: scaleSize(48), textAlign: 'right' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
