import { StyleSheet } from 'react-native';

import { scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';

/** Button in a sheet that takes back the choice. */
export const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <AppButton label="Bỏ chọn" role="other" onPress={onPress} style={styles.button} />
);

const styles = StyleSheet.create({ button: { marginTop: scaleSize(10) } });
