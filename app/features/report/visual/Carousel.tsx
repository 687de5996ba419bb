import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { IconButton } from '@/components/buttons/IconButton';
import { nativeDriver } from '@/platform/animation';
import { AppTexts, commonStyles, scaleSize, screenWidth } from '@/theme';

interface Props {
  titles: readonly string[];
  index: number;
  onChange: (index: number) => void;
  /** If true, a swipe on the card scrolls its charts, and only a swipe on the heading changes the card. */
  scrolls: boolean;
  /** The card at that place. */
  children: ReactNode;
}

const [LEAST_WAY, SLOPE] = [scaleSize(20), scaleSize(16)];

/** Cards of a full screen, one at a time, turned by a swipe or an arrow: after the last comes the first. */
export function Carousel({ titles, index, onChange, scrolls, children }: Props) {
  const [turned, setTurned] = useState(0);
  const [x] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!turned) return;
    x.setValue(turned * screenWidth);
    Animated.timing(x, { toValue: 0, duration: 220, useNativeDriver: nativeDriver }).start();
  }, [index, turned, x]);
  const turn = (way: 1 | -1) => {
    setTurned(way);
    onChange((index + way + titles.length) % titles.length);
  };
  const swipe = () =>
    Gesture.Pan()
      .runOnJS(true)
      .activeOffsetX([-LEAST_WAY, LEAST_WAY])
      .failOffsetY([-SLOPE, SLOPE])
      .onEnd(({ translationX }) => turn(translationX < 0 ? 1 : -1));
  const arrow = (label: string, iconName: string, way: 1 | -1) => (
    <IconButton icon={iconName} label={label} onPress={() => turn(way)} size={24} />
  );
  return (
    <>
      <GestureDetector gesture={swipe()} touchAction="pan-y">
        <View style={styles.head}>
          {arrow('Báo cáo trước', 'chevron-back', -1)}
          <Text style={styles.title} role="heading" numberOfLines={2}>
            {titles[index].toUpperCase()}
          </Text>
          {arrow('Báo cáo sau', 'chevron-forward', 1)}
        </View>
      </GestureDetector>
      <GestureDetector gesture={swipe().enabled(!scrolls)} touchAction="pan-y">
        <Animated.View style={[commonStyles.flex, { transform: [{ translateX: x }] }]}>
          {children}
        </Animated.View>
      </GestureDetector>
    </>
  );
}

const styles = StyleSheet.create({
  head: commonStyles.linedRow,
  title: { ...AppTexts.heading, flex: 1, textAlign: 'center' },
});
