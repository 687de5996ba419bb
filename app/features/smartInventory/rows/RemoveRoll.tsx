import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { AppColors, scaleSize } from '@/theme';

interface Props {
  roll_No: string;
  onPress: () => void;
}

/** At the end of a roll's row: takes it off the list. */
export const RemoveRoll = ({ roll_No, onPress }: Props) => (
  <IconButton
    icon="close-circle"
    label={`Xoá cây ${roll_No}`}
    size={26}
    color={AppColors.danger}
    onPress={onPress}
    style={styles.button}
  />
);

const styles = StyleSheet.create({ button: { marginVertical: -scaleSize(4) } });
