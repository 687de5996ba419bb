import { StyleSheet, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  divider: { borderBottomColor: AppColors.lineDivider, borderBottomWidth: 1, margin: scaleSize(2) },
});
