import { StyleSheet } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

/** What the inspector sees above, and does below. */
export const panelStyles = StyleSheet.create({
  page: { gap: scaleSize(12), padding: scaleSize(12) },
  bar: {
    backgroundColor: AppColors.white,
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: scaleSize(8),
    padding: scaleSize(10),
  },
  /** A second row of the bar. */
  below: { borderTopWidth: 0, paddingTop: 0 },
});
