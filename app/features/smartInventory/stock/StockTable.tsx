/*
 * Draws a stock table from column definitions, with a head that is placed separately from the
 * scrolling part. Rows are grouped into sections by `stockSections`, which also takes the search
 * text, and each row is drawn by running every column over it. Head and cells take their widths
 * from the same columns, so both must be given the same ones to line up.
 */
import { useMemo } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { AppSectionList } from '@/components/lists/AppSectionList';
import type { ListProps } from '@/components/lists/PagedListScreen';
import { Divider } from '@/components/rows/rows';
import { WholeText } from '@/components/texts/WholeText';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

import { stockSections } from './stock';

export interface StockColumn<T> {
  /**
   * Also serves as the React key in the head and in each row, so no two columns of a table may
   * share a title.
   */
  title: string;
  /**
   * Percentages are taken of the row; the widths of all columns together should not exceed 100%.
   */
  width: DimensionValue;
  /** A figure, or texts each on a line of its own. */
  value: (row: T) => string | number | (string | null | undefined)[];
  /**
   * Applies to single figures only; a column whose value is a list of texts ignores it.
   */
  look?: (row: T) => StyleProp<TextStyle>;
}

interface Props<T> {
  /** Define them outside the component. */
  columns: StockColumn<T>[];
}

/**
 * Chooses the layout by what the column returns: a list becomes stacked, left-aligned texts,
 * anything else one right-aligned figure.
 */
function Cell<T>({ column: { width, value, look }, row }: { column: StockColumn<T>; row: T }) {
  // Empty entries of a list take up no line: `['A', null, 'B']` gives two lines. A single figure
  // of 0 is still shown.
  const held = value(row);
  return Array.isArray(held) ? (
    <View style={[styles.texts, { width }]}>
      {held.map(
        (text, place) =>
          !!text && (
            <Text key={place} style={AppTexts.small}>
              {text}
            </Text>
          ),
      )}
    </View>
  ) : (
    <WholeText style={[styles.figure, { width }, look?.(row)]}>{held}</WholeText>
  );
}

/** Stays above the table. */
export const StockHead = <T,>({ columns }: Props<T>) => (
  <View style={[styles.row, styles.head]}>
    {columns.map(({ title, width }, place) => (
      <WholeText key={title} style={[place ? styles.figure : styles.texts, { width }, styles.headText]}>
        {title}
      </WholeText>
    ))}
  </View>
);

/** What lies in a warehouse, by item code. */
export function StockTable<T extends { maHang: string }>({
  columns,
  data,
  search,
  ...list
}: Props<T> & ListProps<T> & { search: string }) {
  // Grouping runs again only when the rows or the search text change, not on every drawing of the
  // list.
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

/**
 * The head gives its first title the padding of `texts` and the others the right alignment of
 * `figure`, which suits tables that begin with a column of texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: scaleSize(30) },
  texts: { paddingHorizontal: scaleSize(8) },
  figure: { ...AppTexts.small, paddingHorizontal: scaleSize(4), textAlign: 'right' },
  head: { alignItems: 'center', backgroundColor: AppColors.secondary2 },
  headText: font(12, 'bold', AppColors.white),
  item: {
    backgroundColor: AppColors.deepAccent,
    marginBottom: scaleSize(4),
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(6),
  },
  itemText: font(14, 'bold', AppColors.white),
});
