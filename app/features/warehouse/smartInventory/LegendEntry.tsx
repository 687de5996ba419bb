/*
 * Draws one line of a legend: a small square filled with the given colour, and beside it the text
 * that says what the colour means.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

/** Meaning of a colour in a report. */
export const LegendEntry = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.entry}>
    <View style={[styles.square, { backgroundColor: color }]} />
    <Text style={AppTexts.aside}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  entry: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(5) },
  square: { height: scaleSize(10), width: scaleSize(10) },
});
