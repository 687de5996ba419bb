/*
 * Draws a fixed legend that pairs each grade with its range of marks, as an aid for whoever gives
 * the marks. It takes no props and reads no state.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, inkOn, scaleSize } from '@/theme';

/**
 * The ranges are plain text for display, and nothing is computed from them. `name` is also the key
 * in the list, so it has to stay unique.
 */
const grades = [
  { name: 'A+', marks: '9.75-10', color: AppColors.green1 },
  { name: 'A', marks: '9-9.74', color: AppColors.green1 },
  { name: 'B', marks: '8-8.9', color: AppColors.white },
  { name: 'C', marks: '7-7.9', color: AppColors.white },
  { name: 'D', marks: '6-6.9', color: AppColors.danger },
  { name: 'E', marks: '< 6', color: AppColors.darkViolet },
];

/** What the marks mean. Only marks are given and sent, never grades. */
export const MarkLegend = () => (
  <View style={styles.legend}>
    <Text style={AppTexts.strong}>CHÚ THÍCH</Text>
    <View style={styles.grades}>
      {grades.map(({ name, marks, color }) => (
        <View key={name} style={styles.grade}>
          <View style={[styles.cell, { backgroundColor: color }]}>
            <Text style={[styles.name, { color: inkOn(color) }]}>{name}</Text>
          </View>
          <Text style={styles.marks}>{marks}</Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * A basis of 30% lets three grades share a row, so the six take two rows, and growing fills the
 * rest of the width. Hiding the overflow cuts the coloured cell to the rounded corners.
 */
const styles = StyleSheet.create({
  legend: { padding: scaleSize(12), rowGap: scaleSize(10) },
  grades: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8) },
  grade: {
    alignItems: 'center',
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(5),
    borderWidth: 1,
    flexBasis: '30%',
    flexDirection: 'row',
    flexGrow: 1,
    overflow: 'hidden',
  },
  cell: { alignItems: 'center', paddingVertical: scaleSize(6), width: scaleSize(34) },
  name: AppTexts.rowTitle,
  marks: { ...AppTexts.fine, flex: 1, textAlign: 'center' },
});
