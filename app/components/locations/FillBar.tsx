import { StyleSheet, Text, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';
import { asNumber, type Numeric } from '@/utils/numbers';

interface Props {
  percent: Numeric;
  /** The percentage as text, without the percent sign. */
  text: string;
  /** Quantity at the location, shown at the left of the bar. */
  count?: string;
  /** Percentage above which the location counts as half full. */
  half: number;
  /** Percentage above which the text is white and stays on the bar. */
  full?: number;
}

/** Green while there is room, yellow from about half, red when nearly full. */
export const fillColor = (percent: number, half: number) =>
  percent > 90 ? AppColors.heart : percent > half ? AppColors.yellow2 : AppColors.success;

/** How full a location is. */
export function FillBar({ percent, text, count, half, full = 95 }: Props) {
  const share = Math.min(Math.max(asNumber(percent) ?? 0, 0), 100);
  const width = `${share}%` as const;
  const isFull = share > full;
  return (
    <View style={styles.track}>
      <View style={[styles.filled, { backgroundColor: fillColor(share, half), width }]} />
      <View style={[styles.texts, isFull && { width }]}>
        <Text style={styles.text}>{count}</Text>
        <Text style={[styles.text, isFull && styles.onBar]}>{text}%</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    borderColor: AppColors.lightGrey,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: scaleSize(15),
  },
  filled: { bottom: 0, left: 0, position: 'absolute', top: 0 },
  texts: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: scaleSize(2) },
  text: font(9, 'bold', AppColors.black),
  onBar: { color: AppColors.white },
});
