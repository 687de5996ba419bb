import { type PropsWithChildren, useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeDriver } from '@/platform/animation';
import { AppColors } from '@/theme';

/** Placeholder that shimmers while rows are loading: their outline, made of `Blank`s. */
export function Skeleton({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: nativeDriver });
    const shimmer = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    shimmer.start();
    return () => shimmer.stop();
  }, [opacity]);
  return (
    <Animated.View style={[{ opacity }, style]} role="progressbar" aria-label="Đang tải">
      {children}
    </Animated.View>
  );
}

interface BlankProps {
  width: ViewStyle['width'];
  height: number;
  round?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Blank = ({ width, height, round, style }: BlankProps) => (
  <View style={[styles.blank, { width, height }, round && { borderRadius: height / 2 }, style]} />
);

const styles = StyleSheet.create({ blank: { backgroundColor: AppColors.lineDivider, borderRadius: 4 } });
