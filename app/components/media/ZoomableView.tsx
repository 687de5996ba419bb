import { type PropsWithChildren, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppColors } from '@/theme';

import { isMovable, type Point, type Zoom, zoomed } from './zoomed';

interface Props extends PropsWithChildren {
  minZoom?: number;
  maxZoom?: number;
  /** How far the content can be moved beyond its edge. */
  panBoundaryPadding?: number;
  /** The content takes all the room there is, instead of its own size. */
  fills?: boolean;
}

const unmoved: Zoom = { scale: 1, x: 0, y: 0 };
const middle: Point = { x: 0, y: 0 };

const sizeOf =
  (set: (size: { width: number; height: number }) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    set({ width: layout.width, height: layout.height });

/**
 * Something to look at closely: two fingers enlarge and move it, one moves what is larger than its room, a double tap
 * enlarges or resets. It starts at its own size in the middle of the room there is.
 */
export function ZoomableView({ minZoom = 1, maxZoom = 5, panBoundaryPadding = 0, fills, children }: Props) {
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const [content, setContent] = useState(frame);
  const zoom = useSharedValue(unmoved);
  const before = useSharedValue({ ...unmoved, touched: middle });
  /** Scale after the last gesture. */
  const [scale, setScale] = useState(unmoved.scale);
  const limits = { smallest: minZoom, largest: maxZoom, margin: panBoundaryPadding };

  const fromMiddle = (x: number, y: number): Point => {
    'worklet';
    return { x: x - frame.width / 2, y: y - frame.height / 2 };
  };
  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      before.value = { ...zoom.value, touched: fromMiddle(focalX, focalY) };
    })
    .onUpdate(({ scale: spread, focalX, focalY }) => {
      const { touched, ...from } = before.value;
      const to = fromMiddle(focalX, focalY);
      zoom.value = zoomed(from, from.scale * spread, touched, to, frame, limits, content);
    })
    .onEnd(() => scheduleOnRN(setScale, zoom.value.scale));
  const pan = Gesture.Pan()
    .maxPointers(1)
    // If the content fits, the drag is left to a surrounding view, which turns to the next picture.
    .enabled(isMovable(scale, frame, limits, content))
    .onStart(() => {
      before.value = { ...zoom.value, touched: middle };
    })
    .onUpdate(({ translationX, translationY }) => {
      const { touched, ...from } = before.value;
      const to = { x: translationX, y: translationY };
      zoom.value = zoomed(from, from.scale, touched, to, frame, limits, content);
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      const touched = fromMiddle(x, y);
      const next = zoom.value.scale > 1 ? 1 : 2.5;
      scheduleOnRN(setScale, next);
      zoom.value = withTiming(zoomed(zoom.value, next, touched, touched, frame, limits, content));
    });

  const style = useAnimatedStyle(() => {
    const { x, y, scale: enlarged } = zoom.value;
    return { transform: [{ translateX: x }, { translateY: y }, { scale: enlarged }] };
  });
  return (
    <GestureHandlerRootView style={styles.frame} onLayout={sizeOf(setFrame)}>
      <GestureDetector gesture={Gesture.Race(doubleTap, Gesture.Simultaneous(pinch, pan))}>
        <Animated.View style={styles.room}>
          <Animated.View style={[fills && styles.room, style]} onLayout={sizeOf(setContent)}>
            {children}
          </Animated.View>
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: AppColors.black, flex: 1, overflow: 'hidden' },
  room: { flex: 1, justifyContent: 'center' },
});
