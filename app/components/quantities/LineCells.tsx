import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { WholeText } from '../texts/WholeText';

interface CellsProps {
  /** Texts, or what takes their place. */
  cells: ReactNode[];
  /** How wide they are, compared with each other. */
  shares: readonly number[];
  textStyle?: StyleProp<TextStyle>;
}

/** Cells of a line beside its quantity field: the name at the left, figures at the right. */
export const LineCells = ({ cells, shares, textStyle }: CellsProps) => (
  <View style={styles.cells}>
    {cells.map((cell, index) => (
      <View key={index} style={{ flex: shares[index] }}>
        {typeof cell === 'object' ? (
          cell
        ) : (
          <WholeText style={[AppTexts.small, index > 0 && styles.figure, textStyle]}>{cell}</WholeText>
        )}
      </View>
    ))}
  </View>
);

/** The headings over such lines; the last one stands over the fields. */
export const LineHeads = ({ cells, shares }: CellsProps) => (
  <View style={styles.heads}>
    <LineCells cells={cells.slice(0, -1)} shares={shares} textStyle={styles.head} />
    <WholeText style={[styles.head, styles.last]}>{cells.at(-1)}</WholeText>
  </View>
);

const styles = StyleSheet.create({
  cells: { alignItems: 'center', columnGap: scaleSize(6), flex: 1, flexDirection: 'row' },
  figure: { textAlign: 'right' },
  heads: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    columnGap: scaleSize(10),
    flexDirection: 'row',
    minHeight: scaleSize(34),
    paddingHorizontal: scaleSize(10),
  },
  head: AppTexts.badge,
  // As wide as the field of a quantity.
  last: { textAlign: 'right', width: scaleSize(84) },
});
