import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { pageAfter } from './pageAfter';
import { ZoomPicture } from './ZoomPicture';

interface Props {
  pictures: readonly { uri: string; onLongPress?: () => void }[];
  /** Index of the picture that is shown first. */
  first: number;
}

/** Pictures side by side, turned by a swipe. */
export function PicturePages({ pictures, first }: Props) {
  const [page, setPage] = useState(first);
  const [width, setWidth] = useState(0);
  // Position in pages instead of points, so that the same picture stays in view when the phone is turned.
  const turned = useSharedValue(first);
  const last = pictures.length - 1;
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .enabled(last > 0)
    .maxPointers(1)
    .activeOffsetX([-10, 10])
    .onUpdate(({ translationX }) => {
      turned.value = Math.min(Math.max(page - translationX / width, 0), last);
    })
    .onEnd(({ translationX, velocityX }) => {
      const next = pageAfter(page, translationX / width, velocityX, last);
      turned.value = withTiming(next, { duration: 200 });
      setPage(next);
    });
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: -turned.value * width }] }));
  return (
    <GestureHandlerRootView
      style={styles.frame}
      onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}
    >
      <GestureDetector gesture={swipe}>
        {/* This view has to stand still: one that has moved gets no touches outside its new position. */}
        <View style={styles.pages}>
          <Animated.View style={[styles.pages, { width: pictures.length * width }, place]}>
            {width > 0 &&
              pictures.map(
                (picture, at) =>
                  Math.abs(at - page) <= 1 && (
                    <View
                      key={at}
                      style={[styles.page, { left: at * width, width }]}
                      aria-hidden={at !== page}
                    >
                      <ZoomPicture {...picture} />
                    </View>
                  ),
              )}
          </Animated.View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1 },
  page: { bottom: 0, position: 'absolute', top: 0 },
});
