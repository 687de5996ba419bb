import { useMemo } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { AppSectionList } from '@/components/lists/AppSectionList';
import type { ListProps } from '@/components/lists/PagedListScreen';
import { Divider } from '@/components/rows/Divider';
import { LARGEST } from '@/components/tables/TableCells';
import { WholeText } from '@/components/texts/WholeText';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { stockSections } from './stock';

export type StockColumn<T> = { title: string; width: DimensionValue } & (
  | { figure: (row: T) => string | number; look?: (row: T) => StyleProp<TextStyle> }
  /** Texts of a cell, each on its own line. */
  | { texts: (row: T) => (string | null | undefined)[] }
);

interface Props<T> {
  /** Define the columns outside the component. */
  columns: StockColumn<T>[];
}

function Cell<T>({ column, row }: { column: StockColumn<T>; row: T }) {
  const { width } = column;
  return 'texts' in column ? (
    <View style={[styles.texts, { width }]}>
      {column.texts(row).map(
        (text, index) =>
          !!text && (
            <Text key={index} style={AppTexts.small} maxFontSizeMultiplier={LARGEST}>
              {text}
            </Text>
          ),
      )}
    </View>
  ) : (
    <WholeText style={[styles.figure, { width }, column.look?.(row)]} maxFontSizeMultiplier={LARGEST}>
      {column.figure(row)}
    </WholeText>
  );
}

/** Header of the table, which doesn't scroll with it. */
export const StockHead = <T,>({ columns }: Props<T>) => (
  <View style={[styles.row, styles.head]}>
    {columns.map(column => (
      <WholeText
        key={column.title}
        maxFontSizeMultiplier={LARGEST}
        style={['texts' in column ? styles.texts : styles.figure, { width: column.width }, styles.headText]}
      >
        {column.title}
      </WholeText>
    ))}
  </View>
);

/** Stock of a warehouse, by item code. */
export function StockTable<T extends { maHang: string }>({
  columns,
  data,
  search,
  ...list
}: Props<T> & ListProps<T> & { search: string }) {
  const sections = useMemo(() => stockSections(data, search), [data, search]);
  return (
    <AppSectionList
      {...list}
      data={sections}
      renderItem={({ item }) => (
        <View style={styles.row}>
          {columns.map(column => (
            <Cell key={column.title} column={column} row={item} />
          ))}
        </View>
      )}
      renderItemSeparator={Divider}
      headerStyle={styles.item}
      titleSectionStyle={styles.itemText}
      emptyText={list.emptyText ?? Strings.common.emptyList}
      sectionListProps={{ renderSectionFooter: undefined }}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: scaleSize(30) },
  texts: { paddingHorizontal: scaleSize(8) },
  figure: { ...AppTexts.small, paddingHorizontal: scaleSize(4), textAlign: 'right' },
  head: { alignItems: 'center', backgroundColor: AppColors.secondary2 },
  headText: AppTexts.badge,
  item: {
    backgroundColor: AppColors.deepAccent,
    marginBottom: scaleSize(4),
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(6),
  },
  itemText: { ...AppTexts.strong, color: AppColors.white },
});
