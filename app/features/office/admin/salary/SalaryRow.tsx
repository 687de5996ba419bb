/*
 * Draws one employee of the salary table: a coloured corner for the status, name and code on the
 * left, three amounts on the right. A press hands the whole record to `onPress`, so the parent
 * needs no lookup to open the payslip.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { WholeText } from '@/components/texts/WholeText';
import { AppColors, AppTexts, scaleSize, widthShare } from '@/theme';
import { formatMoney } from '@/utils/formatMoney';
import { phrase } from '@/utils/phrase';

import { statusColor } from './statusColors';
import type { AdminSalaryItem } from './types';

interface Props {
  data: AdminSalaryItem;
  index: number;
  style?: StyleProp<ViewStyle>;
  onPress: (data: AdminSalaryItem) => void;
}

export function SalaryRow({ data, index, style, onPress }: Props) {
  // The labels also serve as React keys, so they must differ from each other.
  const amounts = [
    ['Lương CB:', data.luongCB],
    ['Tổng TN:', data.tongThuNhap],
    ['Còn nhận:', data.soTienConNhan],
  ] as const;
  // Rows draw a line only below themselves, so neighbours share one. The row with index 0 adds the
  // line above it.
  return (
    <TouchableOpacity
      style={[styles.row, index === 0 && styles.first, style]}
      onPress={() => onPress(data)}
      role="button"
    >
      <View
        style={[styles.corner, { borderTopColor: statusColor(data.trangThai) }]}
        role="img"
        aria-label={phrase`Trạng thái ${data.trangThai}`}
      />
      <View style={styles.person}>
        <Text style={styles.bold}>{data.hoTen}</Text>
        <WholeText style={styles.text}>{data.maNS}</WholeText>
      </View>
      <View style={styles.amounts}>
        {amounts.map(([label, value]) => (
          <View key={label} style={styles.amount}>
            <Text style={styles.text}>{label}</Text>
            <Text style={styles.bold}>{formatMoney(value)}</Text>
          </View>
        ))}
      </View>
    </TouchableOpacity>
  );
}

/**
 * Spread into both the row and its left column, so that the horizontal and vertical lines have the
 * same colour.
 */
const line = { borderColor: AppColors.deepGrey };

/**
 * `corner` has no size of its own: its top and right borders, 20 wide each, meet on a diagonal,
 * which makes the top one a triangle in the upper left. The left padding of 20 in `person` keeps
 * the text clear of it, so change these numbers together.
 */
const styles = StyleSheet.create({
  row: { ...line, borderBottomWidth: 0.5, flexDirection: 'row', minHeight: scaleSize(90) },
  first: { borderTopWidth: 0.5 },
  corner: {
    borderRightColor: AppColors.nothing,
    borderRightWidth: 20,
    borderTopWidth: 20,
    height: 0,
    left: 0,
    position: 'absolute',
    top: 0,
    width: 0,
  },
  person: {
    ...line,
    borderRightWidth: 0.5,
    gap: scaleSize(4),
    justifyContent: 'center',
    paddingLeft: 20,
    paddingRight: scaleSize(8),
    paddingVertical: scaleSize(6),
    width: widthShare(38),
  },
  amounts: {
    flex: 1,
    gap: scaleSize(4),
    justifyContent: 'center',
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(6),
  },
  amount: { flexDirection: 'row', justifyContent: 'space-between' },
  text: AppTexts.small,
  bold: AppTexts.rowTitle,
});
