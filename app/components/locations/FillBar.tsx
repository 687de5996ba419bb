import { StyleSheet, Text, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';
import { asNumber, type Numeric } from '@/utils/numbers';

interface Props {
  percent: Numeric;
  /** As it is written, without the sign. */
  text: string;
  /** At its left: how much lies there. */
  count?: string;
  /** Above it a location is half full. */
  half: number;
}

/** Green while there is room, yellow from about half, red when nearly full. */
export const fillColor = (percent: number, half: number) =>
  percent > 90 ? AppColors.heart : percent > half ? AppColors.yellow2 : AppColors.success;

/** How full a location is. */
export function FillBar({ percent, text, count, half }: Props) {
  const share = asNumber(percent) ?? 0;
  return (
    <View style={styles.track}>
      <View
        style={[
          styles.filled,
          { backgroundColor: fillColor(share, half), width: `${Math.min(Math.max(share, 0), 100)}%` },
        ]}
      />
      <View style={styles.texts}>
        <Text style={styles.text}>{count}</Text>
        <Text style={[styles.text, share > 90 && styles.onRed]}>{text}%</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    borderColor: AppColors.lightGrey,
    borderWidth: 1,
    height: scaleSize(15),
    justifyContent: 'center',
  },
  filled: { bottom: 0, left: 0, position: 'absolute', top: 0 },
  texts: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: scaleSize(2) },
  text: font(9, 'bold', AppColors.black),
  onRed: { color: AppColors.white },
});
