import { StyleSheet } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { IconButton } from '../buttons/IconButton';

interface Props {
  /** Name of the row, for screen readers. */
  name: string;
  onPress: () => void;
}

/** At the end of a row that was scanned or chosen: takes it out of the list. */
export const TakeOutButton = ({ name, onPress }: Props) => (
  <IconButton
    icon="close-circle"
    label={`Xóa ${name}`}
    size={26}
    color={AppColors.danger}
    onPress={onPress}
    style={styles.button}
  />
);

const styles = StyleSheet.create({ button: { marginVertical: -scaleSize(4) } });
