/*
 * Draws one item as a card that folds: its code and facts stay in sight, and the days in its
 * making can be hidden. The card goes through `item.data` in the order given, without sorting, and
 * hands each day to `Event`. There `dueSign` compares the day with the clock and decides between a
 * warning sign and a plain point.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import replaceChiNhanh from '@/utils/shorteners';

import { dueSign } from './dueSigns';
import type { DueEvent, DueItemGroup } from './types';

/** An item, and the days in its making. */
export function DueItemCard({ dataTimeline: item }: { dataTimeline: DueItemGroup }) {
  // Each card holds this for itself, so folding one leaves the others as they are; a card that is
  // mounted anew starts open.
  const [expanded, setExpanded] = useState(true);
  // The labels double as React keys, so they have to differ from each other. The values have to be
  // strings, since `toUpperCase` is called on each of them below and would throw on null.
  const facts = [
    ['Chi nhánh SX', replaceChiNhanh(item.chiNhanhSX)],
    ['Khách hàng', item.tenKhachHang],
    ['Loại SP', item.tenLoaiSanPham],
    ['Ngày xuất hàng', formatDate(item.ngayXuatHang, 'DD/MM/YYYY')],
  ];
  return (
    <View style={styles.card}>
      <Toggle
        style={styles.head}
        onPress={() => setExpanded(!expanded)}
        role="button"
        aria-expanded={expanded}
      >
        <Text style={styles.code}>{item.maHang.toUpperCase()}</Text>
        <Icon
          name={expanded ? 'chevron-up-circle-outline' : 'chevron-down-circle-outline'}
          size={scaleSize(24)}
          color={AppColors.secondary2}
        />
      </Toggle>
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <Text style={AppTexts.note}>{label}: </Text>
          <Text style={styles.value}>{value.toUpperCase()}</Text>
        </View>
      ))}
      {expanded && (
        <View style={styles.events}>
          {item.data.map((event, index) => (
            <Event key={index} {...event} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `time` is shown as it came and also parsed by `dueSign`, which needs "DD/MM/YYYY"; a text that
 * can't be parsed gets the plain point. If today is the 9th, a day on the 9th has sign, line and
 * title in the danger colour, one on the 10th has sign and line in the warning colour with its
 * title unchanged, and one on the 11th stays grey.
 */
function Event({ time, title, description }: DueEvent) {
  // `dueSign` reads the clock while rendering, so its answer is as old as the last render: without
  // a new one, a card left open past midnight would keep yesterday's signs.
  useMinuteTick();
  const sign = dueSign(time);
  return (
    <View style={styles.event}>
      <Text style={styles.time}>{time}</Text>
      <View style={styles.track}>
        {sign ? (
          <Icon name="warning" size={scaleSize(18)} color={sign.color} />
        ) : (
          <View style={styles.point} />
        )}
        <View style={[styles.line, sign && { backgroundColor: sign.color }]} />
      </View>
      <View style={styles.texts}>
        <Text style={[AppTexts.body, sign?.today && { color: AppColors.danger }]}>{title}</Text>
        {!!description && <Text style={AppTexts.aside}>{description}</Text>}
      </View>
    </View>
  );
}

/**
 * `time` and `track` have fixed widths so that the points of all days stand in one column. `line`
 * takes the height left in its row, so it grows with a long description and leads on to the next
 * day.
 */
const styles = StyleSheet.create({
  card: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 5,
    gap: scaleSize(4),
    paddingVertical: scaleSize(10),
  },
  head: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: scaleSize(40),
  },
  code: font(17, 'bold', AppColors.secondary2),
  fact: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { ...AppTexts.small, flex: 1, textAlign: 'right' },
  events: { marginTop: scaleSize(10) },
  event: { columnGap: scaleSize(8), flexDirection: 'row' },
  time: { ...font(12, 'medium', AppColors.deepAccent), width: scaleSize(78) },
  track: { alignItems: 'center', width: scaleSize(20) },
  point: {
    backgroundColor: AppColors.lightGrey,
    borderRadius: scaleSize(5),
    height: scaleSize(10),
    marginTop: scaleSize(4),
    width: scaleSize(10),
  },
  line: {
    backgroundColor: AppColors.lightGrey,
    flex: 1,
    marginVertical: scaleSize(3),
    minHeight: scaleSize(16),
    width: 2,
  },
  texts: { flex: 1, paddingBottom: scaleSize(12) },
});
