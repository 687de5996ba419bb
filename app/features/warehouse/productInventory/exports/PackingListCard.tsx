import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useFontScale } from '@/components/hooks/useFontScale';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { isShipped } from './shipping';
import type { ListXuatItem } from './types';

const HEIGHT = scaleSize(104);

/** Maximum font scale: the card grows with the font size, and with it the rotated name. */
const LARGEST = 1.5;

interface Props {
  list: ListXuatItem;
  onPress: () => void;
}

/** Packing list with the quantity to ship, and the quantity shipped so far. */
export function PackingListCard({ list, onPress }: Props) {
  const height = HEIGHT * useFontScale(LARGEST);
  const lines = [
    [list.maHang, list.tenTrangThai],
    [list.po, list.tinhTrang],
    [formatDate(list.ngayGiaoHang ?? list.ngayGiaoThucTe, 'DD/MM/YYYY'), list.tenDayDuLap],
  ];
  return (
    <TouchableOpacity
      style={[styles.card, { minHeight: height }, isShipped(list) && styles.shipped]}
      activeOpacity={0.6}
      onPress={onPress}
      role="button"
    >
      <View style={styles.band}>
        <View style={[styles.turned, { width: height - scaleSize(8) }]}>
          <Text
            style={styles.customer}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            maxFontSizeMultiplier={LARGEST}
          >
            {list.tenKhachHang}
          </Text>
        </View>
      </View>
      <View style={styles.lines}>
        <View style={commonStyles.row}>
          <Text style={[AppTexts.strong, commonStyles.flex]}>{list.maListXuat}</Text>
          <Text style={commonStyles.amount}>
            {formatNumberWithoutDecimal(list.soLuongXuat)}/{formatNumberWithoutDecimal(list.soLuongList)}
          </Text>
        </View>
        {lines.map(([left, right], index) => (
          <View key={index} style={commonStyles.row}>
            <Text style={styles.left}>{left}</Text>
            <Text style={styles.right}>{right}</Text>
          </View>
        ))}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(6),
    borderWidth: 1,
    flexDirection: 'row',
    marginHorizontal: scaleSize(8),
    overflow: 'hidden',
  },
  shipped: { backgroundColor: AppColors.accent_winform },
  band: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    justifyContent: 'center',
    width: scaleSize(28),
  },
  turned: { transform: [{ rotate: '-90deg' }] },
  customer: { ...AppTexts.badge, textAlign: 'center' },
  left: { ...AppTexts.small, maxWidth: '60%' },
  right: { ...AppTexts.note, flex: 1, paddingLeft: scaleSize(8), textAlign: 'right' },
  lines: { flex: 1, justifyContent: 'space-between', padding: scaleSize(8) },
});
