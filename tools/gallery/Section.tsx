/*
 * Puts a bold title above its children and leaves room below, so that sections stacked on a screen
 * stay apart without spacing of their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppFonts, AppMetrics, scaleSize } from '@/theme';

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginBottom: AppMetrics.padding },
  title: { ...AppFonts.bold, color: AppColors.greyMVA, marginBottom: scaleSize(6) },
});
