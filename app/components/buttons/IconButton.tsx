import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

import { AppColors, AppMetrics, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { Toggle } from './Toggle';

interface Props {
  icon: string;
  /** What screen readers say. */
  label: string;
  onPress: () => void;
  color?: string;
  size?: number;
  disabled?: boolean;
  /** For buttons that fold and unfold something: whether it is unfolded. */
  expanded?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An icon that can be pressed, with enough room around it for a thumb. */
export const IconButton = ({
  icon,
  label,
  onPress,
  color = AppColors.secondary2,
  size = 22,
  disabled,
  expanded,
  style,
}: Props) => {
  const Touchable = expanded === undefined ? TouchableOpacity : Toggle;
  return (
    <Touchable
      style={[styles.button, style]}
      onPress={onPress}
      disabled={disabled}
      role="button"
      aria-label={label}
      aria-expanded={expanded}
    >
      <Icon name={icon} size={scaleSize(size)} color={disabled ? AppColors.lightGrey : color} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: AppMetrics.thumb,
    minWidth: AppMetrics.thumb,
  },
});
