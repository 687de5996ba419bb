import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import { useOutdated } from './outdated';

/** Above a screen that couldn't be read again after a change. */
export function OutdatedSign() {
  const readAgain = useOutdated();
  if (!readAgain) return null;
  return (
    <View style={styles.sign} role="status">
      <Text style={styles.text}>Đã có thay đổi nhưng chưa tải lại được: những gì ở đây có thể đã cũ</Text>
      <AppButton label="Thử lại" role="do" onPress={readAgain} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  sign: {
    alignItems: 'center',
    backgroundColor: AppColors.warning,
    flexDirection: 'row',
    gap: scaleSize(8),
    padding: scaleSize(8),
  },
  text: { ...AppTexts.strong, flex: 1 },
  button: { paddingHorizontal: scaleSize(12) },
});
