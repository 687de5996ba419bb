import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';

interface Props {
  text: string;
  button: string;
  /** Missing where there is nothing to do about it. */
  onPress?: () => void;
}

/** Warning above a screen or sheet that its content may be stale, or saved already. */
export const WarningBanner = ({ text, button, onPress }: Props) => (
  <View style={styles.sign} role="status">
    <Text style={styles.text}>{text}</Text>
    {onPress && <AppButton label={button} role="do" onPress={onPress} style={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  sign: {
    alignItems: 'center',
    backgroundColor: AppColors.warning,
    flexDirection: 'row',
    gap: scaleSize(8),
    marginBottom: scaleSize(8),
    padding: scaleSize(8),
  },
  text: { ...AppTexts.strong, flex: 1 },
  button: { paddingHorizontal: scaleSize(12) },
});
