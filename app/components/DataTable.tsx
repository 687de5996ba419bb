import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppFonts, scaleSize, widthShare } from '@/theme';

export interface Column<T> {
  title: string;
  /** Share of the screen width in percent; more than 100 in all scrolls sideways. */
  width: number;
  text: (row: T) => string | number | null | undefined;
  align?: 'left' | 'right' | 'center';
  color?: (row: T) => string | undefined;
}

interface Props<T> {
  columns: Column<T>[];
  rows: readonly T[];
  idOf: (row: T, index: number) => string | number;
  /** The texts of the row of sums, by column. */
  total?: (string | number | null)[];
  totalColor?: string;
  headColor?: string;
  onRowPress?: (row: T) => void;
  /** Drawn under a row, such as its unfolded items. */
  renderBelow?: (row: T) => ReactNode;
}

const sides = { left: 'flex-start', right: 'flex-end', center: 'center' } as const;

interface CellsProps<T> {
  columns: Column<T>[];
  textOf: (column: Column<T>, place: number) => string | number | null | undefined;
  style?: object;
  colorOf?: (column: Column<T>) => string | undefined;
}

function Cells<T>({ columns, textOf, style, colorOf }: CellsProps<T>) {
  const all = Math.max(
    100,
    columns.reduce((sum, { width }) => sum + width, 0),
  );
  return columns.map((column, place) => (
    <View
      key={column.title + place}
      style={[
        styles.cell,
        { alignItems: sides[column.align ?? 'left'], width: `${(column.width / all) * 100}%` },
      ]}
    >
      <Text style={[styles.text, { textAlign: column.align }, style, { color: colorOf?.(column) }]}>
        {textOf(column, place)}
      </Text>
    </View>
  ));
}

/** A bordered table with a heading row, for the lines of a document or the figures of a report. */
export function DataTable<T>({
  columns,
  rows,
  idOf,
  total,
  totalColor = AppColors.yellow,
  headColor = AppColors.secondary2,
  onRowPress,
  renderBelow,
}: Props<T>) {
  const width = columns.reduce((sum, column) => sum + column.width, 0);
  const table = (
    <View style={width > 100 && { width: widthShare(width) }}>
      <View style={[styles.row, { backgroundColor: headColor }]}>
        <Cells columns={columns} textOf={({ title }) => title} style={styles.head} />
      </View>
      {total && (
        <View style={[styles.row, { backgroundColor: totalColor }]}>
          <Cells columns={columns} textOf={(_, place) => total[place]} style={styles.total} />
        </View>
      )}
      {rows.map((row, index) => {
        const cells = (
          <Cells columns={columns} textOf={({ text }) => text(row)} colorOf={({ color }) => color?.(row)} />
        );
        return (
          <View key={idOf(row, index)}>
            {onRowPress ? (
              <TouchableOpacity style={styles.row} onPress={() => onRowPress(row)} role="button">
                {cells}
              </TouchableOpacity>
            ) : (
              <View style={styles.row}>{cells}</View>
            )}
            {renderBelow?.(row)}
          </View>
        );
      })}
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
    paddingHorizontal: scaleSize(6),
    paddingVertical: scaleSize(6),
  },
  text: { ...AppFonts.regular, color: AppColors.primary, fontSize: scaleSize(12) },
  head: { ...AppFonts.bold, color: AppColors.white, textAlign: 'center' },
  total: { ...AppFonts.bold },
});
