import { StyleSheet } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';

/** Styles for lists of measurements. */
export const QCMeasureStyles = StyleSheet.create({
  position: {
    alignItems: 'center',
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: scaleSize(6),
    paddingVertical: scaleSize(10),
  },
  positionName: { flex: 1 },
  label: font(15, 'medium', AppColors.black),
  value: { ...font(16, 'medium', AppColors.black), textAlign: 'center', width: scaleSize(52) },
  headerText: AppTexts.rowTitle,
  tolBloc: { width: scaleSize(56) },
  tolerance: { ...AppTexts.note, textAlign: 'center' },
  positionValue: { width: scaleSize(84) },
  noteBottom: {
    borderBottomColor: AppColors.grey,
    borderBottomWidth: 1,
    gap: scaleSize(6),
    paddingBottom: scaleSize(10),
  },
  noteLabel: AppTexts.body,
  configText: { ...font(13, 'italic', AppColors.secondary2), paddingVertical: scaleSize(8) },
});
