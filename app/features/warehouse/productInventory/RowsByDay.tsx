import { StyleSheet, Text, View } from 'react-native';

import type { ListProps } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal, sumOf } from '@/utils/numbers';

interface Props<Row> extends ListProps<Row> {
  /** Define the function outside the component. */
  dayOf: (row: Row) => string;
  countOf: (row: Row) => number;
}

/** Imports or exports in sections by day; each header shows the total of its day. */
export const RowsByDay = <Row,>({ dayOf, countOf, ...list }: Props<Row>) => (
  <SectionedRows
    {...list}
    sectionOf={dayOf}
    sectionHeader={({ section: { title, data } }) => (
      <View style={styles.header}>
        <Text style={styles.text}>{formatDate(title, 'DD/MM/YYYY')}</Text>
        <Text style={styles.text}>{formatNumberWithoutDecimal(sumOf(data, countOf))}</Text>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  header: {
    backgroundColor: AppColors.deepAccent,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(6),
  },
  text: { ...AppTexts.rowTitle, color: AppColors.white },
});
