import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon';
import { openRoute } from '@/navigation/routes';
import { AppColors, AppFonts, scaleSize } from '@/theme';

export interface MenuTabRowProps {
  label: string;
  iconName?: string;
  /** In place of the glyph. */
  iconComp?: ReactNode;
  iconRight?: boolean;
  /** The route a press opens, unless `onPress` says what it does. */
  screen?: string;
  onPress?: () => void;
}

export function MenuTabRow({
  label,
  iconName = '',
  iconComp,
  iconRight = true,
  screen = '',
  onPress = () => screen && openRoute(screen),
}: MenuTabRowProps) {
  return (
    <Pressable style={styles.row} onPress={onPress} role="button" aria-label={label}>
      <View style={styles.icon}>
        {iconComp ?? <Icon set="fa" name={iconName} size={scaleSize(22)} color={AppColors.primary} />}
      </View>
      <Text style={styles.label}>{label}</Text>
      {iconRight && <Icon set="fa" name="chevron-right" size={scaleSize(25)} color={AppColors.primary} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10), paddingVertical: scaleSize(16) },
  icon: { alignItems: 'center', width: scaleSize(30) },
  label: { ...AppFonts.medium, color: AppColors.black, flex: 1, fontSize: scaleSize(16) },
});
