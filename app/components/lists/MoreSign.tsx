import { ActivityIndicator, StyleSheet } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';

/** Below the last row: a spinner while the next page is loading, or a retry button. */
export const MoreSign = ({ state, onRetry }: { state: true | 'failed'; onRetry: () => void }) =>
  state === 'failed' ? (
    <AppButton label="Chưa tải được. Thử lại" colorSet="trans" onPress={onRetry} />
  ) : (
    <ActivityIndicator size="large" color={AppColors.primary} style={styles.spinner} />
  );

const styles = StyleSheet.create({
  spinner: { marginBottom: scaleSize(20), marginTop: scaleSize(10) },
});
