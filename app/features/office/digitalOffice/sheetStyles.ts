import { StyleSheet } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

/** What the sheets of the digital office share. */
export const sheetStyles = StyleSheet.create({
  apply: {
    backgroundColor: AppColors.orangeMVA,
    borderColor: AppColors.orangeMVA,
    marginTop: scaleSize(20),
  },
});
