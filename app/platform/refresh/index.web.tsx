import { type TouchEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, Text, View } from 'react-native';

import { AppTexts } from '@/theme';

/** How far the finger pulls before letting go refreshes; the list follows at half the way. */
const reach = 120;

/** Browsers have no such control: pulling the list down by touch does the same here. */
export function RefreshControl({
  enabled = true,
  refreshing,
  onRefresh,
  title,
  titleColor,
  tintColor,
  style,
  children,
}: RefreshControlProps) {
  const [pulled, setPulled] = useState(0);
  const start = useRef<number>(undefined);
  const wayOf = ({ currentTarget, changedTouches }: TouchEvent) => {
    // Only a list that stands at its top is pulled; any other just scrolls.
    if (!enabled || currentTarget.lastElementChild!.scrollTop > 0) start.current = undefined;
    return start.current == null ? 0 : changedTouches[0].clientY - start.current;
  };
  const shown = refreshing ? reach : pulled;
  const touches: object = {
    onTouchStart: ({ changedTouches }: TouchEvent) => {
      start.current = changedTouches[0].clientY;
    },
    onTouchMove: (event: TouchEvent) => setPulled(Math.min(Math.max(wayOf(event), 0), reach)),
    onTouchEnd: (event: TouchEvent) => {
      setPulled(0);
      if (wayOf(event) >= reach) void onRefresh?.();
    },
    onTouchCancel: () => setPulled(0),
  };
  return (
    <View style={style} {...touches}>
      {shown > 0 && (
        <View style={[styles.strip, { height: shown / 2 }]}>
          <ActivityIndicator
            color={tintColor as string}
            animating={shown === reach}
            hidesWhenStopped={false}
          />
          <Text style={[styles.title, { color: titleColor }]}>{title}</Text>
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  title: AppTexts.fine,
});
