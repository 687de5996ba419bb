import { StyleSheet } from 'react-native';

import { AppMetrics, scaleSize } from '@/theme';

/** The rows of a machine's records have room for a thumb. */
export const rowStyles = StyleSheet.create({
  record: { alignItems: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(6) },
});
