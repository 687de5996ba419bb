/*
 * Draws a label with what belongs to it on its right, splitting the width two to three. A value
 * that is absent leaves no text behind, so the children can take its place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

interface Props {
  label: string;
  /**
   * Only undefined counts as absent: 0 is shown, and an empty string still takes up a line.
   */
  value?: string | number;
  /** Colour of the value. */
  color?: string;
  strong?: boolean;
  /** Under the value, or in its place. */
  children?: ReactNode;
}

/** A line of a card. */
export const Field = ({ label, value, color, strong, children }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.side}>
      {value !== undefined && (
        <Text style={[strong ? AppTexts.strong : AppTexts.body, !!color && { color }]}>{value}</Text>
      )}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'baseline', columnGap: scaleSize(8), flexDirection: 'row' },
  label: { ...AppTexts.aside, flex: 2 },
  side: { flex: 3 },
});
