import { StyleSheet, Text, View } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { NewsItem } from './types';

export const timeOf = (time: NewsItem['confirmTime']) => formatDate(time, 'DD/MM/YYYY HH:mm');

/** When an item was published, and its category. */
export const NewsLine = ({ time, group }: { time: string; group: string }) => (
  <View style={styles.line}>
    <Text style={[styles.note, styles.time]}>{time}</Text>
    <Text style={[styles.note, styles.group]}>{group}</Text>
  </View>
);

/** Title, time and category of an item in the list. Some are shown before they are confirmed. */
export const NewsHeading = ({ item: { tieuDe, confirmTime, createTime, nhom } }: { item: NewsItem }) => (
  <>
    <Text style={styles.title}>{tieuDe.toUpperCase()}</Text>
    <NewsLine time={timeOf(confirmTime || createTime) || 'N/A'} group={nhom} />
  </>
);

const styles = StyleSheet.create({
  title: AppTexts.heading,
  line: {
    columnGap: scaleSize(10),
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginVertical: scaleSize(10),
  },
  note: AppTexts.caption,
  time: { flexShrink: 0 },
  group: { flexShrink: 1, textAlign: 'right' },
});
