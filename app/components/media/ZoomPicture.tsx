import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { AppColors } from '@/theme';

import { type Point, zoomed } from './zoomed';

/** A picture to look at closely: two fingers enlarge and move it, one moves it, a double tap enlarges or resets. */
export function ZoomPicture({ uri }: { uri: string }) {
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const zoom = useSharedValue({ scale: 1, x: 0, y: 0 });
  const before = useSharedValue({ ...zoom.value, touched: { x: 0, y: 0 } });

  const fromMiddle = (x: number, y: number): Point => {
    'worklet';
    return { x: x - frame.width / 2, y: y - frame.height / 2 };
  };
  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      before.value = { ...zoom.value, touched: fromMiddle(focalX, focalY) };
    })
    .onUpdate(({ scale, focalX, focalY }) => {
      const { touched, ...from } = before.value;
      zoom.value = zoomed(from, from.scale * scale, touched, fromMiddle(focalX, focalY), frame);
    });
  const pan = Gesture.Pan()
    .maxPointers(1)
    .onStart(() => {
      before.value = { ...zoom.value, touched: { x: 0, y: 0 } };
    })
    .onUpdate(({ translationX, translationY }) => {
      const { touched, ...from } = before.value;
      zoom.value = zoomed(from, from.scale, touched, { x: translationX, y: translationY }, frame);
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      const touched = fromMiddle(x, y);
      const scale = zoom.value.scale > 1 ? 1 : 2.5;
      zoom.value = withTiming(zoomed(zoom.value, scale, touched, touched, frame));
    });

  const style = useAnimatedStyle(() => {
    const { x, y, scale } = zoom.value;
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });
  return (
    <GestureHandlerRootView
      style={styles.frame}
      onLayout={({ nativeEvent: { layout } }) => setFrame({ width: layout.width, height: layout.height })}
    >
      <GestureDetector gesture={Gesture.Race(doubleTap, Gesture.Simultaneous(pinch, pan))}>
        <Animated.View style={styles.frame}>
          <Animated.Image
            source={{ uri }}
            style={[StyleSheet.absoluteFill, style]}
            resizeMode="contain"
            accessible
            aria-label="Ảnh"
          />
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: AppColors.black, flex: 1, overflow: 'hidden' },
});
