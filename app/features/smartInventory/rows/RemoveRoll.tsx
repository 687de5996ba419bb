import { StyleSheet, TouchableOpacity } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, scaleSize } from '@/theme';

interface Props {
  roll_No: string;
  onPress: () => void;
}

/** At the end of a roll's row: takes it off the list. */
export const RemoveRoll = ({ roll_No, onPress }: Props) => (
  <TouchableOpacity onPress={onPress} style={styles.button} role="button" aria-label={`Xoá cây ${roll_No}`}>
    <Icon name="close-circle" size={scaleSize(26)} color={AppColors.danger} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    height: scaleSize(44),
    justifyContent: 'center',
    marginVertical: -scaleSize(4),
    width: scaleSize(44),
  },
});
