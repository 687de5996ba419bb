/*
 * Lays a row of controls along the top or bottom edge of the video and draws the buttons for it.
 * The caller owns the animated value, from which the bar gets both its opacity and its slide over
 * the edge. A separate flag decides whether the row takes touches and is told to screen readers.
 */
import type { ReactNode } from 'react';
import { Animated, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppColors, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';

/**
 * The keys serve as more than names of pictures: `edge` is also used as the style property that
 * pins the bar, and to pick its inset.
 */
const shades = { top: require('./top-vignette.png'), bottom: require('./bottom-vignette.png') };

interface BarProps {
  edge: keyof typeof shades;
  /** 1 when shown, 0 when gone over its edge. */
  shown: Animated.Value;
  /**
   * Switches at once, while `shown` still runs towards its new value, so a bar that is fading out
   * takes no more presses.
   */
  showControls: boolean;
  onFocus: () => void;
  /** Lies between the row and the middle of the video. */
  above?: ReactNode;
  children: ReactNode;
}

/** A row of controls along an edge of the video. */
export function Bar({ edge, shown, showControls, onFocus, above, children }: BarProps) {
  // `insets` keeps top and bottom, of which a bar uses the one at its own edge. Left and right
  // count for both bars, for a phone held on its side.
  const { left, right, ...insets } = useSafeAreaInsets();
  const away = scaleSize(edge === 'top' ? -100 : 100);
  // Halfway, at 0.5, the bar is half transparent and has half of `away` still to go.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  return (
    <Animated.View
      style={[styles.bar, { [edge]: 0, opacity: shown, transform: [{ translateY }] }]}
      pointerEvents={showControls ? 'box-none' : 'none'}
      aria-hidden={!showControls}
      onFocus={onFocus}
    >
      <Image source={shades[edge]} style={styles.shade} resizeMode="stretch" />
      <View
        style={{
          paddingLeft: left,
          paddingRight: right,
          [edge === 'top' ? 'paddingTop' : 'paddingBottom']: insets[edge],
        }}
        pointerEvents="box-none"
      >
        {above}
        <View style={styles.row} pointerEvents="box-none">
          {children}
        </View>
      </View>
    </Animated.View>
  );
}

interface ControlProps {
  icon: string;
  label: string;
  onPress: () => void;
  /** Left out: an empty place keeps the others where they are. */
  disabled?: boolean;
}

/**
 * The empty place has the size of a button but neither role nor label, so a screen reader finds no
 * control there.
 */
export function Control({ icon, label, onPress, disabled }: ControlProps) {
  if (disabled) return <View style={styles.control} />;
  return (
    <TouchableOpacity style={styles.control} onPress={onPress} role="button" aria-label={label}>
      <Icon name={icon} size={scaleSize(26)} color={AppColors.white} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { left: 0, position: 'absolute', right: 0 },
  shade: { ...StyleSheet.absoluteFill, height: '100%', width: '100%' },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', padding: scaleSize(6) },
  control: { alignItems: 'center', height: scaleSize(44), justifyContent: 'center', width: scaleSize(44) },
});
