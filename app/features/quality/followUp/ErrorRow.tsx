import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Strings } from '@/i18n';
import { AppColors, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { isFixed } from './errors';
import type { ErrorHistoryItem } from './types';

const Mark = ({ data }: { data: ErrorHistoryItem }) => {
  const { daSua, chuaSua } = Strings.screens.quality;
  const fixed = isFixed(data);
  return (
    <View role="img" aria-label={fixed ? daSua : chuaSua}>
      <Icon
        name={fixed ? 'checkmark-outline' : 'close-outline'}
        size={scaleSize(20)}
        color={fixed ? AppColors.secondary2 : AppColors.red}
      />
    </View>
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
        <Text style={[styles.text, styles.centred]}>{found}</Text>
      </View>
      <View style={[styles.cell, styles.narrow]}>
        <Text style={[styles.text, styles.centred]}>{repaired}</Text>
      </View>
      <View style={[styles.cell, styles.wide]}>
        <Text style={styles.text}>{part}</Text>
      </View>
      <View style={[styles.cell, styles.wide]}>
        <Text style={styles.text}>{error}</Text>
      </View>
      <View style={[styles.cell, styles.narrow]}>
        {data ? <Mark data={data} /> : <Text style={styles.text}>TT</Text>}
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
  text: font(12, 'regular', AppColors.black),
  centred: { textAlign: 'center' },
});
