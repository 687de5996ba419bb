import { StyleSheet } from 'react-native';

import { AppColors } from './AppColors';
import { AppTexts, font } from './AppFonts';
import { scaleSize } from './scaleSize';

export const AppMetrics = {
  padding: scaleSize(20),
  /** Minimum size of a touch target, on small phones too. */
  thumb: Math.max(44, scaleSize(44)),
  /** Heights of the title bar and of the main screen's tabs, without the phone's own edges. */
  header: 40,
  tabBar: 60,
};

/**
 * Removes the outline that browsers draw around a focused element: for layers, and for fields with a border of
 * their own.
 */
export const unframed = { outlineStyle: 'solid', outlineWidth: 0 } as const;

export const commonStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: AppColors.white },
  flex: { flex: 1 },
  content: { flex: 1, paddingHorizontal: AppMetrics.padding },
  /** Fields below each other, as the `contentContainerStyle` of a form. */
  form: { gap: scaleSize(12), padding: scaleSize(14) },
  /** Fields below each other in a sheet, which has its own padding. */
  fields: { gap: scaleSize(12) },
  /** The frame of a record on a list of cards. */
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(8),
    borderWidth: 1,
  },
  /** A row that ends in a line. */
  linedRow: {
    alignItems: 'center',
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
  },
  pageTitle: font(22, 'bold'),
  labelWrapper: { flexDirection: 'row', justifyContent: 'space-between' },
  label: {
    ...AppTexts.body,
    marginBottom: scaleSize(10),
  },
  error: { ...font(12, 'regular', '#B21E1E'), flexShrink: 1 },
  /** A sum or quantity at the right of a list row. */
  amount: font(13, 'bold'),
  row: { flexDirection: 'row', alignItems: 'center' },
  navLeft: { alignItems: 'flex-start' },
  navRight: { alignItems: 'flex-end' },
});
