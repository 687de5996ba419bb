import { memo, type ReactNode } from 'react';
import { StatusBar, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppFonts, AppMetrics, scaleSize } from '@/theme';

import { Icon } from './Icon';

interface Props {
  title?: string;
  smallTitle?: ReactNode;
  navigation?: { canGoBack: () => boolean; goBack: () => void };
  backOverwrite?: () => void;
  navLeft?: ReactNode;
  navRight?: ReactNode;
  colorSet?: 'primary' | 'secondary';
  isShadowAndroid?: boolean;
}

export const AppHeader = memo(function AppHeader({
  title,
  smallTitle,
  navigation,
  backOverwrite,
  navLeft,
  navRight,
  colorSet = 'primary',
  isShadowAndroid,
}: Props) {
  const light = colorSet === 'secondary';
  const colour = light ? AppColors.secondary2 : AppColors.white;
  return (
    <View
      style={[
        styles.bar,
        { backgroundColor: light ? AppColors.white : AppColors.secondary2 },
        !isShadowAndroid && styles.line,
      ]}
    >
      <StatusBar barStyle={light ? 'dark-content' : 'light-content'} />
      <View style={styles.left}>
        {navLeft}
        {navigation?.canGoBack() ? (
          <TouchableOpacity
            activeOpacity={1}
            hitSlop={12}
            onPress={backOverwrite ?? navigation.goBack}
            role="button"
            aria-label="Quay lại"
          >
            <Icon name="ios-chevron-back" size={28} color={colour} />
          </TouchableOpacity>
        ) : (
          <View style={styles.blank} />
        )}
      </View>
      <View style={styles.middle}>
        <Text style={[styles.title, { color: colour }]} numberOfLines={1} role="heading">
          {title}
        </Text>
        {smallTitle != null && (
          <Text style={styles.small} numberOfLines={1}>
            {smallTitle}
          </Text>
        )}
      </View>
      <View style={styles.right}>
        {navRight}
        <View style={[styles.blank, navRight != null && styles.narrow]} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 40,
    justifyContent: 'space-between',
    paddingHorizontal: AppMetrics.padding,
  },
  line: { borderBottomColor: AppColors.lightGrey, borderBottomWidth: 0.3 },
  left: { alignItems: 'center', flexDirection: 'row', minWidth: scaleSize(35) },
  middle: { alignItems: 'center', flex: 1, paddingHorizontal: AppMetrics.padding },
  title: { ...AppFonts.bold, fontSize: scaleSize(18) },
  small: { ...AppFonts.regular, color: AppColors.blackMVA, fontSize: scaleSize(12) },
  right: { alignItems: 'center', flexDirection: 'row', justifyContent: 'flex-end' },
  blank: { width: scaleSize(35) },
  narrow: { width: 0 },
});
