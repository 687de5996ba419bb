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

import { AppColors, AppMetrics, font, inkOn, scaleSize } from '@/theme';

import { ignoreSecondTap } from '../root/SecondTapGuard';

const colours = {
  primary: { fill: AppColors.primary, label: AppColors.white, border: AppColors.primary },
  secondary: { fill: AppColors.white, label: AppColors.black, border: AppColors.secondary },
  red: { fill: AppColors.red, label: AppColors.white, border: AppColors.white },
  grey: { fill: AppColors.lightGrey, label: AppColors.white, border: AppColors.lightGrey },
  dark: { fill: AppColors.black, label: AppColors.white, border: AppColors.black },
  trans: { fill: AppColors.nothing, label: AppColors.primary, border: undefined },
};

const filled = (fill: string, label: string) => ({ fill, label, border: fill });

/** Colours by what a button does to the record: continue with it, refuse or delete it, or anything else. */
const roles = {
  do: filled(AppColors.secondary2, AppColors.white),
  refuse: filled(AppColors.danger, AppColors.white),
  other: colours.secondary,
};

export type ButtonRole = keyof typeof roles;

interface Props {
  label?: string;
  /** Called once for a double tap. Buttons that count, such as a stepper's, are plain `TouchableOpacity`s. */
  onPress?: () => void;
  /** For buttons that act on a record; the others use `colorSet`. */
  role?: ButtonRole;
  colorSet?: keyof typeof colours;
  /** Replaces the usual colour, for example with one from the back end. */
  fill?: string;
  disabled?: boolean;
  icon?: ReactNode;
  iconLeft?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function AppButton({
  label = 'Button',
  onPress,
  role,
  colorSet = 'primary',
  fill,
  disabled,
  icon,
  iconLeft,
  style,
  textStyle,
}: Props) {
  const look = fill ? filled(fill, inkOn(fill)) : role ? roles[role] : (colours[colorSet] ?? colours.primary);
  return (
    <TouchableOpacity
      style={[
        styles.pill,
        { backgroundColor: look.fill, borderColor: look.border, borderWidth: look.border ? 1 : 0 },
        style,
        disabled && styles.disabled,
      ]}
      hitSlop={thumbMargin}
      onPress={() => {
        ignoreSecondTap();
        onPress?.();
      }}
      disabled={disabled}
      role="button"
      aria-label={label}
    >
      {icon && iconLeft && <View style={styles.before}>{icon}</View>}
      <Text style={[styles.label, { color: look.label }, textStyle]}>{label}</Text>
      {icon && !iconLeft && <View style={styles.after}>{icon}</View>}
    </TouchableOpacity>
  );
}

const HEIGHT = scaleSize(38);
const beyond = Math.max(0, AppMetrics.thumb - HEIGHT) / 2;
const thumbMargin = { top: beyond, bottom: beyond };

const styles = StyleSheet.create({
  // Grows with a label in two lines or in the large letters some people set.
  pill: {
    alignItems: 'center',
    borderRadius: scaleSize(23),
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: HEIGHT,
    overflow: 'hidden',
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(5),
  },
  disabled: { opacity: 0.5 },
  label: { ...font(16), flexShrink: 1, textAlign: 'center' },
  before: { marginRight: scaleSize(5) },
  after: { marginLeft: scaleSize(5) },
});
