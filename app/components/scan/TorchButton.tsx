import { StyleSheet } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { Toggle } from '../buttons/Toggle';
import { Icon } from '../icons/Icon';

interface Props {
  on: boolean;
  onPress: () => void;
  /** Height of the phone's own buttons, where the scanner reaches under them. */
  inset?: number;
}

/** Floats over the lower right corner of a scanner. */
export const TorchButton = ({ on, onPress, inset = 0 }: Props) => (
  <Toggle
    style={[styles.button, { bottom: inset + scaleSize(20) }]}
    onPress={onPress}
    role="switch"
    aria-label="Đèn pin"
    aria-checked={on}
  >
    <Icon name={on ? 'flash-off-sharp' : 'flash-sharp'} size={25} color={AppColors.white} />
  </Toggle>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: AppColors.deepAccent,
    borderRadius: scaleSize(28),
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
    height: scaleSize(56),
    justifyContent: 'center',
    position: 'absolute',
    right: scaleSize(20),
    width: scaleSize(56),
  },
});
