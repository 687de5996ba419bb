import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { Tooltip, type TooltipLine } from '../layers/Tooltip';
import { WholeText } from '../texts/WholeText';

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

const sides = { left: 'flex-start', right: 'flex-end', center: 'center' } as const;

interface Props<T> {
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

/** One line of a table. */
export function TableCells<T>({
  columns,
  textOf,
  style,
  textSize,
  align,
  colorOf,
  backgroundOf,
  detailsOf,
}: Props<T>) {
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
      <WholeText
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
      </WholeText>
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

const styles = StyleSheet.create({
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
});
