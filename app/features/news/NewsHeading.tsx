/*
 * Shows the heading of a news item: its title in capitals, then a line with a time and the
 * category at opposite ends. The time is the confirmation's if there is one, else the creation's,
 * and 'N/A' when formatting gives an empty text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';
import { asText } from '@/utils/common';
import { formatDate } from '@/utils/dates';

import type { NewsItem } from './types';

/** When it was confirmed, or else written. */
const timeOf = ({ confirmTime, createTime }: NewsItem) =>
  formatDate(confirmTime || createTime, 'DD/MM/YYYY HH:mm') || 'N/A';

/** Title, time and category of an item in the list. */
export const NewsHeading = ({ item }: { item: NewsItem }) => (
  <>
    <Text style={styles.title}>{asText(item.tieuDe).toUpperCase()}</Text>
    <View style={styles.line}>
      <Text style={styles.note}>{timeOf(item)}</Text>
      <Text style={styles.note}>{asText(item.nhom)}</Text>
    </View>
  </>
);

/**
 * Read only at render, so it can stand below the component.
 */
const styles = StyleSheet.create({
  title: font(17, 'bold', AppColors.primary),
  line: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: scaleSize(10) },
  note: font(12, 'regular', AppColors.deepGrey),
});
