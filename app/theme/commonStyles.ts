import { StyleSheet } from 'react-native';

import { AppColors } from './AppColors';
import { AppFonts } from './AppFonts';
import { scaleSize } from './scaleSize';

export const AppMetrics = {
  padding: scaleSize(20),
  /** Heights of the title bar and of the main screen's tabs, without the phone's own edges. */
  header: 40,
  tabBar: 60,
};

export const commonStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: AppColors.white },
  flex: { flex: 1 },
  content: { flex: 1, paddingHorizontal: AppMetrics.padding },
  pageTitle: { ...AppFonts.bold, fontSize: scaleSize(22), color: AppColors.primary },
  labelWrapper: { flexDirection: 'row', justifyContent: 'space-between' },
  label: {
    ...AppFonts.regular,
    fontSize: scaleSize(14),
    color: AppColors.primary,
    marginBottom: scaleSize(10),
  },
  errorBloc: { alignItems: 'flex-end', justifyContent: 'flex-end', marginBottom: scaleSize(5) },
  error: { ...AppFonts.regular, fontSize: scaleSize(12), color: '#B21E1E', flexShrink: 1 },
  /** A sum or quantity at the right of a list row. */
  amount: { ...AppFonts.bold, fontSize: scaleSize(13), color: AppColors.primary },
  bottomTab: { height: scaleSize(40), backgroundColor: AppColors.white },
  row: { flexDirection: 'row', alignItems: 'center' },
  navLeft: { alignItems: 'flex-start' },
  navRight: { alignItems: 'flex-end' },
});
