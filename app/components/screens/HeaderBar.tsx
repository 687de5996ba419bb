import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { AppColors, AppMetrics, AppTexts, font } from '@/theme';

import { Icon } from '../icons/Icon';
import { useStatusBar } from './statusBar';

interface Look {
  /** Blue on white instead of white on blue. */
  light?: boolean;
}

const colourOf = ({ light }: Look) => (light ? AppColors.secondary2 : AppColors.white);

/** The bar on top of a screen; the phone's status bar follows the colours of the one in front. */
export function HeaderBar({
  light,
  style,
  children,
}: PropsWithChildren<Look & { style?: StyleProp<ViewStyle> }>) {
  useStatusBar(light ? 'dark' : 'light');
  return <View style={[styles.bar, light && styles.light, style]}>{children}</View>;
}

export const HeaderBack = ({ onPress, ...look }: Look & { onPress: () => void }) => (
  <TouchableOpacity
    activeOpacity={1}
    style={styles.back}
    onPress={onPress}
    role="button"
    aria-label="Quay lại"
  >
    <Icon name="ios-chevron-back" size={28} color={colourOf(look)} />
  </TouchableOpacity>
);

interface TitleProps extends Look {
  /** Leaves room for a second line in the bar. */
  above?: boolean;
  children: ReactNode;
}

/** Limits the font size, as the bar keeps its height. */
export const BAR_LETTERS = { maxFontSizeMultiplier: 1.1 };

/** Title in the bar. A long one takes two lines, as buttons may leave little room. */
export const HeaderTitle = ({ above, children, ...look }: TitleProps) => {
  const isLong = String(children).length > 18;
  return (
    <Text
      style={[styles.title, isLong && styles.long, above && styles.above, { color: colourOf(look) }]}
      numberOfLines={isLong && !above ? 2 : 1}
      adjustsFontSizeToFit
      role="heading"
      {...BAR_LETTERS}
    >
      {children}
    </Text>
  );
};

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    flexDirection: 'row',
    height: AppMetrics.header,
    justifyContent: 'space-between',
    paddingHorizontal: AppMetrics.padding,
  },
  light: { backgroundColor: AppColors.white },
  // Touch area larger than the icon.
  back: { margin: -10, padding: 10 },
  title: AppTexts.title,
  long: { ...font(15, 'bold'), lineHeight: 18, textAlign: 'center' },
  above: { ...font(15, 'bold'), lineHeight: 20 },
});
