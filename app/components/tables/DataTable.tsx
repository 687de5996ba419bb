import { type ComponentProps, Fragment, type ReactElement, type ReactNode, useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isAllOmitted } from '@/services/response/isAllOmitted';
import { AppColors, AppFonts, AppMetrics, commonStyles, widthShare } from '@/theme';
import { asList, asText, type MaybeList } from '@/utils/common';
import { sumOf } from '@/utils/numbers';

import { Toggle } from '../buttons/Toggle';
import { AppFlatList } from '../lists/AppFlatList';
import { distinctKeys } from '../lists/rowKeys';
import { RowsInView } from '../lists/RowsInView';
import { DataPlaceholder, type WhyEmpty } from '../placeholders/EmptyState';
import { spokenRow } from './spokenTexts';
import { type Column, TableCells } from './TableCells';

export type { Column };

interface Props<T> extends WhyEmpty {
  columns: Column<T>[];
  rows: MaybeList<T>;
  idOf: (row: T, index: number) => string | number;
  /** The texts of the row of sums, by column. */
  total?: ReactNode[] | false;
  totalColor?: string;
  headColor?: string;
  headTextColor?: string;
  textSize?: number;
  onRowPress?: (row: T) => void;
  /** The background of a row. */
  rowColor?: (row: T) => string | undefined;
  /** Rows that stand out, such as those that sum up others. */
  isBold?: (row: T) => boolean;
  /** For tables whose rows are chosen by pressing them. */
  isChosen?: (row: T) => boolean;
  /** Puts something around a drawn row, such as a `SwipeRow`. */
  wrapRow?: (row: T, drawn: ReactElement) => ReactNode;
  /** Drawn under a row, such as its unfolded items. */
  renderBelow?: (row: T) => ReactNode;
  /**
   * For tables with many rows: the table fills its place, and the rows scroll under the heading and the sums.
   * Called by pull-to-refresh.
   */
  onRefresh?: () => void;
  refreshing?: boolean;
  /** Together with `onRefresh`, for rows that are loaded page by page, as from `usePagedList`. */
  onLoadMore?: () => void;
  loadMore?: boolean | 'failed';
}

const noGap = () => null;

/** A bordered table with a heading row, for the lines of a document or the figures of a report. */
export function DataTable<T>({
  columns,
  rows,
  idOf,
  total,
  totalColor = AppColors.yellow,
  headColor = AppColors.secondary2,
  headTextColor = AppColors.white,
  textSize = 12,
  dataSource,
  emptyText = dataSource ? undefined : '',
  toChoose,
  saysLoading,
  nextStep,
  onRowPress,
  rowColor,
  isBold,
  isChosen,
  wrapRow,
  renderBelow,
  onRefresh,
  refreshing,
  onLoadMore,
  loadMore,
}: Props<T>) {
  const why: ComponentProps<typeof DataPlaceholder> = {
    dataSource,
    emptyText,
    toChoose,
    saysLoading,
    nextStep,
  };
  const renderRow = useCallback(
    ({ item, index }: { item: T; index: number }) => {
      const cells = (
        <TableCells
          columns={columns}
          textOf={({ text, element }) => element?.(item) ?? text(item, index)}
          textSize={textSize}
          style={isBold?.(item) && styles.bold}
          colorOf={({ color }) => color?.(item)}
          backgroundOf={({ background }) => background?.(item)}
          labelOf={({ text, element }) => (element ? asText(text(item, index)) : undefined)}
          detailsOf={({ details }) => details?.(item)}
          pressedOf={({ pressed }) => pressed?.(item)}
        />
      );
      const below = renderBelow?.(item);
      const look = [styles.row, onRowPress && styles.thumb, { backgroundColor: rowColor?.(item) }];
      const row = onRowPress ? (
        <Toggle
          style={look}
          onPress={() => onRowPress(item)}
          role="button"
          aria-label={spokenRow(columns, item, index)}
          aria-selected={isChosen?.(item)}
          aria-expanded={renderBelow && Boolean(below)}
        >
          {cells}
        </Toggle>
      ) : (
        <View style={look}>{cells}</View>
      );
      return (
        <>
          {wrapRow ? wrapRow(item, row) : row}
          {below}
        </>
      );
    },
    [columns, textSize, onRowPress, rowColor, isBold, isChosen, wrapRow, renderBelow],
  );
  const keyOf = (row: T, index: number) => String(idOf(row, index));
  const rowKey = distinctKeys(onRefresh ? [] : asList(rows), keyOf);
  const width = sumOf(columns, column => column.width);
  // A table that is only a little wider than the screen doesn't scroll: its cells get narrower instead.
  const scrolls = width > 105;
  const table = (
    <View style={scrolls ? { width: widthShare(width) } : onRefresh && commonStyles.flex}>
      <View style={[styles.row, { backgroundColor: headColor }]}>
        <TableCells
          columns={columns}
          textOf={({ title }) => title}
          textSize={textSize}
          align="center"
          style={[styles.bold, { color: headTextColor }]}
        />
      </View>
      {total && !isAllOmitted(rows) && (
        <View style={[styles.row, { backgroundColor: totalColor }]}>
          <TableCells
            columns={columns}
            textOf={(_, index) => total[index]}
            textSize={textSize}
            style={styles.bold}
          />
        </View>
      )}
      {onRefresh ? (
        <AppFlatList
          data={rows}
          renderItem={renderRow}
          keyExtractor={keyOf}
          renderItemSeparator={noGap}
          footerHeight={0}
          onRefresh={onRefresh}
          refreshing={refreshing}
          onLoadMore={onLoadMore}
          loadMore={loadMore}
          {...why}
        />
      ) : (
        <>
          <RowsInView
            rows={asList(rows)}
            renderRow={(item, index) => (
              <Fragment key={rowKey(item, index)}>{renderRow({ item, index })}</Fragment>
            )}
          />
          {!rows?.length && <DataPlaceholder {...why} />}
        </>
      )}
    </View>
  );
  if (!scrolls) return table;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {table}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomColor: AppColors.lineDivider, borderBottomWidth: 1, flexDirection: 'row' },
  thumb: { minHeight: AppMetrics.thumb },
  bold: AppFonts.bold,
});
