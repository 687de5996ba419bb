import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

interface Props {
  label: string;
  icon?: string;
  color: string;
  /** For less important buttons: only the text is coloured. */
  quiet?: boolean;
  disabled?: boolean;
  /** For buttons that are pressed all day. */
  huge?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Large enough for the thumb of the hand that holds the phone. */
export const BigButton = ({ label, icon, color, quiet, disabled, huge, onPress, style }: Props) => {
  const ink = quiet ? color : AppColors.white;
  return (
    <TouchableOpacity
      style={[
        styles.button,
        huge && styles.huge,
        { backgroundColor: quiet ? AppColors.lightBlue1 : color },
        disabled && styles.off,
        style,
      ]}
      disabled={disabled}
      onPress={onPress}
      role="button"
      aria-label={label}
    >
      {icon !== undefined && <Icon name={icon} size={scaleSize(huge ? 34 : 20)} color={ink} />}
      <Text style={[styles.label, huge && styles.hugeLabel, { color: ink }]} numberOfLines={3}>
        {label}
      </Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderRadius: scaleSize(12),
    flex: 1,
    flexDirection: 'row',
    gap: scaleSize(6),
    justifyContent: 'center',
    minHeight: scaleSize(54),
    paddingHorizontal: scaleSize(6),
  },
  huge: { flexDirection: 'column', gap: scaleSize(2), minHeight: scaleSize(110) },
  off: { opacity: 0.4 },
  label: { ...AppTexts.strong, flexShrink: 1, textAlign: 'center' },
  hugeLabel: font(22, 'bold'),
});
