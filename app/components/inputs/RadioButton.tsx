import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';

import { nativeDriver } from '@/platform/animation';

import { Toggle } from '../buttons/Toggle';

interface Props extends ViewProps {
  size?: number;
  innerColor?: string;
  outerColor?: string;
  isSelected?: boolean;
  /** Left out where the whole row is pressed: the mark then lets touches through. */
  onPress?: () => void;
  /** What screen readers say of a mark that can be pressed. */
  label?: string;
  /** How the dot comes in. */
  animation?: 'bounceIn';
}

/** The round mark of a single choice. Its sizes aren't scaled to the screen. */
export function RadioButton({
  size = 16,
  innerColor = 'dodgerblue',
  outerColor = 'dodgerblue',
  isSelected = false,
  onPress,
  label,
  ...dot
}: Props) {
  const ring = [
    styles.ring,
    {
      borderColor: outerColor,
      borderRadius: size,
      borderWidth: size * 0.2,
      height: size * 1.7,
      width: size * 1.7,
    },
  ];
  const mark = isSelected && <Dot {...dot} size={size} color={innerColor} />;
  if (!onPress) return <View style={ring}>{mark}</View>;
  return (
    <Toggle
      style={ring}
      hitSlop={12}
      onPress={onPress}
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
    >
      {mark}
    </Toggle>
  );
}

function Dot({
  size,
  color,
  animation,
  style,
  ...rest
}: ViewProps & Pick<Props, 'animation'> & { size: number; color: string }) {
  const scale = useRef(new Animated.Value(animation ? 0.3 : 1)).current;
  useEffect(() => {
    const bounce = Animated.spring(scale, { toValue: 1, friction: 4, useNativeDriver: nativeDriver });
    bounce.start();
    return () => bounce.stop();
  }, [scale]);
  return (
    <Animated.View
      {...rest}
      style={[
        { backgroundColor: color, borderRadius: size / 2, height: size, width: size, transform: [{ scale }] },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', alignSelf: 'center', justifyContent: 'center' },
});
