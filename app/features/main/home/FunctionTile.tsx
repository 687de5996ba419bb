import { memo } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppColors, AppTexts, font, scaleSize, screenWidth, widthShare } from '@/theme';
import { badgeText } from '@/utils/badgeText';

import type { MenuFunction } from './types';

interface Props {
  data?: MenuFunction;
  style?: StyleProp<ViewStyle>;
}

export const FunctionTile = memo(function FunctionTile({ data, style }: Props) {
  if (!data) return null;
  const { name, image, iconComp, customStyle, badgeNumber = 0 } = data;
  const badge = badgeText(badgeNumber);
  return (
    <View style={[styles.tile, style]}>
      <View style={[styles.picture, styles.frame, customStyle as ViewStyle]}>
        {image ? (
          <Image source={image} style={[styles.picture, customStyle]} resizeMode="contain" aria-hidden />
        ) : (
          iconComp
        )}
      </View>
      {/* Larger letters would break words in two. */}
      <Text style={styles.label} numberOfLines={4} maxFontSizeMultiplier={1.6}>
        {name.toUpperCase()}
      </Text>
      {badge && (
        <View style={styles.badge}>
          <Text style={styles.count}>{badge}</Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { alignItems: 'center', minHeight: widthShare(22), width: (screenWidth - scaleSize(40)) / 4 },
  picture: { borderRadius: widthShare(6), height: widthShare(12), width: widthShare(12) },
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  label: {
    ...font(10, 'bold'),
    lineHeight: scaleSize(14),
    marginTop: scaleSize(5),
    maxWidth: widthShare(20),
    textAlign: 'center',
  },
  badge: {
    alignItems: 'center',
    backgroundColor: AppColors.red,
    borderRadius: scaleSize(10),
    height: scaleSize(20),
    justifyContent: 'center',
    position: 'absolute',
    right: scaleSize(15),
    top: 0,
    width: scaleSize(20),
  },
  count: AppTexts.badge,
});
