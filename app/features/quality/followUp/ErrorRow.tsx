import { StyleSheet, Text, View } from 'react-native';

import { WholeText } from '@/components/texts/WholeText';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { Mark } from '../Mark';
import { isFixed } from './errors';
import type { ErrorHistoryItem } from './types';

const RepairMark = ({ data }: { data: ErrorHistoryItem }) => {
  const { daSua, chuaSua } = Strings.screens.quality;
  return isFixed(data) ? (
    <Mark icon="checkmark-outline" color={AppColors.secondary2} label={daSua} />
  ) : (
    <Mark icon="close-outline" color={AppColors.red} label={chuaSua} />
  );
};

/** An error found on a line; without one, the names of the columns. */
export function ErrorRow({ data }: { data?: ErrorHistoryItem }) {
  const [found, repaired, part, error] = data
    ? [
        formatDate(data.thoiGianTao, 'HH:mm'),
        formatDate(data.thoiGianSua, 'HH:mm'),
        data.tenChiTiet,
        data.tenLoi,
      ]
    : ['TG LỖI', 'TG SỬA', 'CHI TIẾT', 'LỖI'];
  return (
    <View style={[styles.row, !data && styles.header]}>
      <View style={[styles.cell, styles.narrow]}>
        <WholeText style={[styles.text, styles.centred, data && styles.time]}>{found}</WholeText>
      </View>
      <View style={[styles.cell, styles.narrow]}>
        <WholeText style={[styles.text, styles.centred, data && styles.time]}>{repaired}</WholeText>
      </View>
      <View style={[styles.cell, styles.wide]}>
        <Text style={styles.text}>{part}</Text>
      </View>
      <View style={[styles.cell, styles.wide]}>
        <Text style={styles.text}>{error}</Text>
      </View>
      <View style={[styles.cell, styles.narrow]}>
        {data ? <RepairMark data={data} /> : <Text style={styles.text}>TT</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    borderBottomColor: AppColors.lightGrey,
    borderBottomWidth: 0.5,
    flexDirection: 'row',
    minHeight: scaleSize(36),
  },
  header: { backgroundColor: AppColors.section },
  cell: { borderColor: AppColors.lightGrey, borderRightWidth: 0.5, justifyContent: 'center' },
  narrow: { alignItems: 'center', width: scaleSize(50) },
  wide: { flex: 1, padding: scaleSize(8) },
  text: AppTexts.fine,
  time: { paddingHorizontal: scaleSize(3) },
  centred: { alignSelf: 'stretch', textAlign: 'center' },
});
