import { Fragment, type ReactElement, type ReactNode, useCallback } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
} from 'react-native';

import { AppColors, AppFonts, commonStyles, font, scaleSize, widthShare } from '@/theme';
import { asList, type Told } from '@/utils/common';

import { Tooltip, type TooltipLine } from '../layers/Tooltip';
import { AppFlatList } from '../lists/AppFlatList';
import { distinctKeys, emptySign } from '../lists/parts';

export interface Column<T> {
  title: string;
  /** Share of the screen width in percent; more than 100 in all scrolls sideways. */
  width: number;
  /** An icon can stand among the texts. */
  text: (row: T, index: number) => ReactNode;
  align?: 'left' | 'right' | 'center';
  color?: (row: T) => string | undefined;
  /** Of the whole cell, such as a rate that is too high. */
  background?: (row: T) => string | undefined;
  /** Shown when the cell is pressed. */
  details?: (row: T) => TooltipLine[];
}

interface Props<T> {
  columns: Column<T>[];
  rows: Told<T>;
  idOf: (row: T, index: number) => string | number;
  /** The texts of the row of sums, by column. */
  total?: ReactNode[] | false;
  totalColor?: string;
  headColor?: string;
  headTextColor?: string;
  textSize?: number;
  /** Stands where the rows are missing. */
  emptyText?: string;
  onRowPress?: (row: T) => void;
  /** The background of a row. */
  rowColor?: (row: T) => string | undefined;
  /** For tables whose rows are chosen by pressing them. */
  isChosen?: (row: T) => boolean;
  /** Puts something around a drawn row, such as a `SwipeRow`. */
  wrapRow?: (row: T, drawn: ReactElement) => ReactNode;
  /** Drawn under a row, such as its unfolded items. */
  renderBelow?: (row: T) => ReactNode;
  /**
   * For many rows: the table fills its place, and they scroll under its heading and sums. Pulled down, they are
   * asked for again.
   */
  onRefresh?: () => void;
  /** With the former, where they come page by page, as from `usePagedList`. */
  onLoadMore?: () => void;
  loadMore?: boolean;
}

const noGap = () => null;

const sides = { left: 'flex-start', right: 'flex-end', center: 'center' } as const;

interface CellsProps<T> {
  columns: Column<T>[];
  textOf: (column: Column<T>, place: number) => ReactNode;
  style?: StyleProp<TextStyle>;
  textSize: number;
  /** In place of the columns' own. */
  align?: Column<T>['align'];
  colorOf?: (column: Column<T>) => string | undefined;
  backgroundOf?: (column: Column<T>) => string | undefined;
  detailsOf?: (column: Column<T>) => TooltipLine[] | undefined;
}

function Cells<T>({
  columns,
  textOf,
  style,
  textSize,
  align,
  colorOf,
  backgroundOf,
  detailsOf,
}: CellsProps<T>) {
  const all = Math.max(
    100,
    columns.reduce((sum, { width }) => sum + width, 0),
  );
  return columns.map((column, place) => {
    const color = colorOf?.(column);
    const details = detailsOf?.(column);
    const key = column.title + place;
    const side = align ?? column.align ?? 'left';
    const cell = [
      styles.cell,
      { alignItems: sides[side], width: `${(column.width / all) * 100}%` } as const,
      { backgroundColor: backgroundOf?.(column) },
    ];
    const text = (
      <Text
        style={[
          styles.text,
          font(textSize),
          { textAlign: side },
          style,
          // Phones take an undefined one for black.
          color !== undefined && { color },
        ]}
      >
        {textOf(column, place)}
      </Text>
    );
    return details ? (
      <Tooltip key={key} lines={details} style={cell}>
        {text}
      </Tooltip>
    ) : (
      <View key={key} style={cell}>
        {text}
      </View>
    );
  });
}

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
  emptyText = '',
  onRowPress,
  rowColor,
  isChosen,
  wrapRow,
  renderBelow,
  onRefresh,
  onLoadMore,
  loadMore,
}: Props<T>) {
  const renderRow = useCallback(
    ({ item, index }: { item: T; index: number }) => {
      const cells = (
        <Cells
          columns={columns}
          textOf={({ text }) => text(item, index)}
          textSize={textSize}
          colorOf={({ color }) => color?.(item)}
          backgroundOf={({ background }) => background?.(item)}
          detailsOf={({ details }) => details?.(item)}
        />
      );
      const below = renderBelow?.(item);
      const look = [styles.row, { backgroundColor: rowColor?.(item) }];
      const row = onRowPress ? (
        <TouchableOpacity
          style={look}
          onPress={() => onRowPress(item)}
          role="button"
          aria-selected={isChosen?.(item)}
          aria-expanded={renderBelow && Boolean(below)}
        >
          {cells}
        </TouchableOpacity>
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
    [columns, textSize, onRowPress, rowColor, isChosen, wrapRow, renderBelow],
  );
  const keyOf = (row: T, index: number) => String(idOf(row, index));
  const rowKey = distinctKeys(onRefresh ? [] : asList(rows), keyOf);
  const width = columns.reduce((sum, column) => sum + column.width, 0);
  const table = (
    <View style={width > 100 ? { width: widthShare(width) } : onRefresh && commonStyles.flex}>
      <View style={[styles.row, { backgroundColor: headColor }]}>
        <Cells
          columns={columns}
          textOf={({ title }) => title}
          textSize={textSize}
          align="center"
          style={[styles.head, { color: headTextColor }]}
        />
      </View>
      {total && (
        <View style={[styles.row, { backgroundColor: totalColor }]}>
          <Cells
            columns={columns}
            textOf={(_, place) => total[place]}
            textSize={textSize}
            style={styles.total}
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
          onLoadMore={onLoadMore}
          loadMore={loadMore}
          emptyText={emptyText}
        />
      ) : (
        <>
          {asList(rows).map((item, index) => (
            <Fragment key={rowKey(item, index)}>{renderRow({ item, index })}</Fragment>
          ))}
          {!rows?.length && emptySign(emptyText)}
        </>
      )}
    </View>
  );
  if (width <= 100) return table;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {table}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomColor: AppColors.lineDivider, borderBottomWidth: 1, flexDirection: 'row' },
  cell: {
    borderRightColor: AppColors.lineDivider,
    borderRightWidth: StyleSheet.hairlineWidth,
    justifyContent: 'center',
    minHeight: scaleSize(36),
    paddingHorizontal: scaleSize(4),
    paddingVertical: scaleSize(6),
  },
  // Browsers would let a long amount run over its neighbour.
  text: { maxWidth: '100%' },
  head: { ...AppFonts.bold },
  total: { ...AppFonts.bold },
});
