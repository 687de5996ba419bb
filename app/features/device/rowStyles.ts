import { StyleSheet } from 'react-native';

import { AppMetrics, scaleSize } from '@/theme';

/** Rows that are high enough to be tapped. */
export const rowStyles = StyleSheet.create({
  record: { alignItems: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(6) },
});
