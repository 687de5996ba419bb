import { StyleSheet } from 'react-native';

import { scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';

/** In the sheet of a choice: takes it back. */
export const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <AppButton label="Bỏ chọn" role="other" onPress={onPress} style={styles.button} />
);

const styles = StyleSheet.create({ button: { marginTop: scaleSize(10) } });
