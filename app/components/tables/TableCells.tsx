import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { AppColors, AppMetrics, font, scaleSize } from '@/theme';
import { sumOf } from '@/utils/numbers';

import { Tooltip, type TooltipLine } from '../layers/Tooltip';
import { WholeText } from '../texts/WholeText';

export interface Column<T> {
  title: string;
  /** Share of the screen width in percent; more than 100 in all scrolls sideways. */
  width: number;
  text: (row: T, index: number) => string | number | null | undefined;
  /**
   * Shown in place of `text`, such as an icon; screen readers still read `text`. Undefined for a row that shows
   * its text.
   */
  element?: (row: T) => ReactNode;
  align?: 'left' | 'right' | 'center';
  color?: (row: T) => string | undefined;
  /** Background of the whole cell, for example to mark a rate that is too high. */
  background?: (row: T) => string | undefined;
  /** Shown when the cell is pressed. */
  details?: (row: T) => TooltipLine[];
  /** What pressing the cell does, if that differs from its row; undefined for rows with nothing to open. */
  pressed?: (row: T) => { label: string; onPress: () => void } | undefined;
}

const sides = { left: 'flex-start', right: 'flex-end', center: 'center' } as const;

interface CellProps {
  children: ReactNode;
  width: DimensionValue;
  side?: Column<unknown>['align'];
  textSize: number;
  color?: string;
  background?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  details?: TooltipLine[];
  onPress?: () => void;
  /** Screen reader label, if the content says too little: a bare figure to press, or an icon. */
  label?: string;
  /** Maximum font scale. */
  largest?: number;
  /** Maximum number of lines; longer text ends in "…". */
  lines?: number;
}

export function TableCell({
  children,
  width,
  side = 'left',
  textSize,
  color,
  background,
  textStyle,
  style,
  details,
  onPress,
  label,
  largest,
  lines,
}: CellProps) {
  const look = [styles.cell, { alignItems: sides[side], backgroundColor: background, width }, style];
  const text = (
    <WholeText
      maxFontSizeMultiplier={largest}
      numberOfLines={lines}
      aria-label={onPress ? undefined : label}
      style={[
        styles.text,
        font(textSize),
        { textAlign: side },
        textStyle,
        // On phones an undefined colour would make the text black.
        color !== undefined && { color },
      ]}
    >
      {children}
    </WholeText>
  );
  if (details) {
    return (
      <Tooltip lines={details} style={look}>
        {text}
      </Tooltip>
    );
  }
  return onPress ? (
    <TouchableOpacity style={look} onPress={onPress} role="button" aria-label={label}>
      {text}
    </TouchableOpacity>
  ) : (
    <View style={look}>{text}</View>
  );
}

/** Maximum font scale of a table that fits on the screen: larger letters would break words in two. */
export const LARGEST = 1.15;

interface Props<T> {
  columns: Column<T>[];
  textOf: (column: Column<T>, index: number) => ReactNode;
  style?: StyleProp<TextStyle>;
  textSize: number;
  /** Alignment of all cells, in place of the columns' own. */
  align?: Column<T>['align'];
  colorOf?: (column: Column<T>) => string | undefined;
  backgroundOf?: (column: Column<T>) => string | undefined;
  detailsOf?: (column: Column<T>) => TooltipLine[] | undefined;
  /** Screen reader label of a cell without a button. */
  labelOf?: (column: Column<T>, index: number) => string | undefined;
  pressedOf?: (column: Column<T>) => ReturnType<NonNullable<Column<T>['pressed']>> | undefined;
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
  labelOf,
  pressedOf,
}: Props<T>) {
  const all = Math.max(
    100,
    sumOf(columns, ({ width }) => width),
  );
  return columns.map((column, index) => (
    <TableCell
      key={column.title + index}
      width={`${(column.width / all) * 100}%`}
      side={align ?? column.align}
      textSize={textSize}
      textStyle={style}
      color={colorOf?.(column)}
      background={backgroundOf?.(column)}
      details={detailsOf?.(column)}
      label={labelOf?.(column, index)}
      {...pressedOf?.(column)}
      largest={LARGEST}
      style={column.pressed && styles.thumb}
    >
      {textOf(column, index)}
    </TableCell>
  ));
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
  thumb: { minHeight: AppMetrics.thumb },
  // Browsers would let a long amount run over its neighbour.
  text: { maxWidth: '100%' },
});
