import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

const colours = {
  primary: { fill: AppColors.primary, label: AppColors.white, border: AppColors.primary },
  secondary: { fill: AppColors.white, label: AppColors.black, border: AppColors.secondary },
  red: { fill: AppColors.red, label: AppColors.white, border: AppColors.white },
  grey: { fill: AppColors.lightGrey, label: AppColors.white, border: AppColors.lightGrey },
  dark: { fill: AppColors.black, label: AppColors.white, border: AppColors.black },
  trans: { fill: AppColors.nothing, label: AppColors.primary, border: undefined },
};

interface Props {
  label?: string;
  onPress?: () => void;
  colorSet?: keyof typeof colours;
  disabled?: boolean;
  icon?: ReactNode;
  iconLeft?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function AppButton({
  label = 'Button',
  onPress,
  colorSet = 'primary',
  disabled,
  icon,
  iconLeft,
  style,
  textStyle,
}: Props) {
  const { fill, label: labelColour, border } = colours[colorSet] ?? colours.primary;
  return (
    <View
      style={[
        styles.pill,
        { backgroundColor: fill, borderColor: border, borderWidth: border ? 1 : 0 },
        style,
        disabled && styles.disabled,
      ]}
    >
      <TouchableOpacity
        style={styles.touch}
        onPress={onPress}
        disabled={disabled}
        role="button"
        aria-label={label}
      >
        {icon && iconLeft && <View style={styles.before}>{icon}</View>}
        <Text style={[styles.label, { color: labelColour }, textStyle]}>{label}</Text>
        {icon && !iconLeft && <View style={styles.after}>{icon}</View>}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  // Grows with a label in two lines or in the large letters some people set.
  pill: { borderRadius: scaleSize(23), minHeight: scaleSize(38), overflow: 'hidden' },
  disabled: { opacity: 0.5 },
  touch: { alignItems: 'center', flexGrow: 1, flexDirection: 'row', justifyContent: 'center' },
  label: { ...font(16), flexShrink: 1, textAlign: 'center' },
  before: { marginRight: scaleSize(5) },
  after: { marginLeft: scaleSize(5) },
});
