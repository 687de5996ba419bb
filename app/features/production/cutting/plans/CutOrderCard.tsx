/*
 * Shows an order as a card, with the branch and item code as its head and labelled values below.
 * The rows are first laid out as data and then drawn by one loop, so another figure only takes
 * another entry.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import type { BranchItem } from '../types';
import type { CutOrder } from './types';

/**
 * A missing date is passed on as it is, so `formatDate` decides what appears in its place.
 */
const day = (date: string | undefined) => formatDate(date, 'DD/MM/YYYY');

interface Props {
  branch: BranchItem;
  maHang: string;
  order: CutOrder;
}

/** Ordered quantity of an item, and the dates of its production. */
export function CutOrderCard({ branch, maHang, order }: Props) {
  // Each entry is a row of one or two pairs, and two pairs share the width equally through `flex:
  // 1`. The first label is also the React key of its row, so it must differ from the first labels
  // of the other rows. Labels within a row must differ too.
  const lines: [label: string, value: string][][] = [
    [['Buy date', order.buyDate]],
    [['Khách hàng', order.tenKhachHang]],
    [['Ngày xuất hàng', day(order.ngayXuatHang_KeHoach)]],
    [
      ['VC', day(order.ngayVaoChuyen)],
      ['KT SX', day(order.ngayKetThucSX)],
    ],
    [['Số lượng KH', formatNumberWithoutDecimal(order.soLuong_KeHoach)]],
    [
      ['Số sơ đồ', String(order.listSoDo.length)],
      ['Số lần cắt', String(order.listGhepCo.length)],
    ],
  ];
  return (
    <View style={styles.card}>
      <Text style={styles.head}>
        {branch.tenChiNhanh}: {maHang}
      </Text>
      {lines.map(halves => (
        <View key={halves[0][0]} style={styles.line}>
          {halves.map(([label, value]) => (
            <Text key={label} style={styles.text}>
              {label}: {value}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...commonStyles.card,
    gap: scaleSize(4),
    overflow: 'hidden',
    paddingBottom: scaleSize(8),
  },
  head: {
    ...AppTexts.heading,
    backgroundColor: AppColors.accent,
    marginBottom: scaleSize(4),
    padding: scaleSize(8),
  },
  line: { flexDirection: 'row', paddingHorizontal: scaleSize(10) },
  text: { ...AppTexts.body, flex: 1 },
});
