/*
 * Shows one cart of the report as a card: where it stands, its code, and what was cut when. It
 * keeps no state and sends nothing; its data comes entirely from `cart`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import type { TrackingEmpReportItem } from './types';

/**
 * The value is a text within the text, so it runs on in the same line as its label and wraps with
 * it.
 */
const Fact = ({ label, value }: { label: string; value: string | number }) => (
  <Text style={AppTexts.body}>
    {label}: <Text style={AppTexts.strong}>{value}</Text>
  </Text>
);

/**
 * A missing quantity shows as a dash, whereas a quantity of 0 is still written as a number.
 */
export const CartCard = ({ cart }: { cart: TrackingEmpReportItem }) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Fact label="Vị trí" value={`Tầng ${cart.soTang} - Ô số ${cart.soViTri}`} />
      <Text style={styles.code}>{cart.qrCode_Cart}</Text>
    </View>
    <Fact label="Mã hàng" value={cart.maHang} />
    <Fact label="Số lượng" value={cart.soLuong === undefined ? '–' : formatNumber(cart.soLuong)} />
    <View style={styles.line}>
      <Fact label="Thứ tự bàn cắt" value={cart.thuTuBanCat} />
      <Fact label="Ngày cắt" value={formatDate(cart.ngayCat, 'DD/MM/YYYY')} />
    </View>
  </View>
);

/**
 * A `line` wraps, so its second part moves below if both don't fit. The code needs `overflow:
 * 'hidden'` because iOS otherwise doesn't clip the background of a text to its rounded corners.
 */
const styles = StyleSheet.create({
  card: { ...commonStyles.card, padding: scaleSize(12), rowGap: scaleSize(6) },
  line: {
    alignItems: 'center',
    columnGap: scaleSize(10),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  code: {
    ...AppTexts.badge,
    backgroundColor: AppColors.deepPink,
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
  },
});
