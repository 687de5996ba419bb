/*
 * Draws the two signs over the middle of the video: a turning icon while it loads and a message
 * when it can't be played. Neither takes touches, and the caller decides when each is there.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';

import { nativeDriver } from '@/platform/animation';
import { AppColors, font, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';

export function Loader() {
  // Made once, so that a new render doesn't replace the value the loop is turning.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    );
    animation.start();
    // The loop has no end of its own and has to be stopped when the sign goes.
    return () => animation.stop();
  }, [turn]);
  // 0 and 360 degrees look the same, so the jump back at the end of each turn can't be seen.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.centre} pointerEvents="none" role="progressbar" aria-label="Đang tải">
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Icon set="fa" name="circle-o-notch" size={scaleSize(36)} color={AppColors.white} />
      </Animated.View>
    </View>
  );
}

export const ErrorSign = () => (
  <View style={styles.centre} pointerEvents="none" role="alert">
    <Icon name="alert-circle-outline" size={scaleSize(44)} color={AppColors.white} />
    <Text style={styles.text}>Không phát được video</Text>
  </View>
);

const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { ...font(15, 'regular', AppColors.white), marginTop: scaleSize(8) },
});
