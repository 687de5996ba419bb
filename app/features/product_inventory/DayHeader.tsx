import { StyleSheet, Text, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

/** Above the imports or exports of a day: the day and what it sums up to. */
export const DayHeader = ({ day, total }: { day: string; total: number }) => (
  <View style={styles.header}>
    <Text style={styles.text}>{formatDate(day, 'DD/MM/YYYY')}</Text>
    <Text style={styles.text}>{formatNumberWithoutDecimal(total)}</Text>
  </View>
);

const styles = StyleSheet.create({
  header: {
    backgroundColor: AppColors.deepAccent,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(6),
  },
  text: font(13, 'bold', AppColors.white),
});
