import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, TouchableOpacity, View } from 'react-native';

import { nativeDriver } from '@/platform/animation';
import { AppTexts, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { ignoreSecondTap } from '../root/SecondTapGuard';
import { holdFinger } from './heldFinger';
import { GROUP_WIDTH, ICON, ReactionGroup } from './ReactionGroup';
import { ReactionIcon } from './ReactionIcon';
import { LIKE, reactionOf } from './reactions';
import { usePickerGestures } from './usePickerGestures';

const OPENING = 500;
const LONG_PRESS = 350;

/** Closes the open group, wherever it is. There is never more than one. */
let closeGroup: (() => void) | undefined;
export const hideReactions = () => closeGroup?.();

interface Props {
  /** The user's reaction, 0 for none. */
  yourEmoji: number;
  /**
   * Gets 1 to 6, 0 when the reaction is taken back, and -1 for a like by a quick tap. The choice shows until the
   * promise has ended; then `yourEmoji` holds again.
   */
  onSelectedEmoji: (code: number) => Promise<unknown>;
}

const run = (value: Animated.Value, toValue: number, duration: number, done?: () => void) =>
  Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: nativeDriver }).start(
    ({ finished }) => finished && done?.(),
  );

/** The reaction button of a post: a tap likes it, a long press offers six reactions. */
export function ReactionComponent({ yourEmoji, onSelectedEmoji }: Props) {
  const [wanted, setWanted] = useState<{ code: number }>();
  const [isOpen, setOpen] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  const [jumping, setJumping] = useState(0);
  const time = useRef(new Animated.Value(0)).current;
  const wobble = useRef(new Animated.Value(0)).current;
  const jump = useRef(new Animated.Value(0)).current;

  const chosen = wanted?.code ?? yourEmoji;
  const { label, color } = reactionOf(chosen);

  const close = () => {
    setOpen(false);
    run(time, 0, 200, () => setDrawn(false));
  };
  const open = () => {
    hideReactions();
    setOpen(true);
    setDrawn(true);
    run(time, OPENING, OPENING);
    // Not in browsers: with a mouse they don't report the end of a touch, so the list would stay locked.
    if (Platform.OS !== 'web') holdFinger(true);
  };
  const release = () => holdFinger(false);
  useEffect(() => release, []);
  useEffect(() => {
    if (!isOpen) return;
    closeGroup = close;
    return () => void (closeGroup === close && (closeGroup = undefined));
  });

  const choose = async (code: number, reported = code) => {
    const choice = { code };
    setWanted(choice);
    await onSelectedEmoji(reported);
    setWanted(held => (held === choice ? undefined : held));
  };
  const tap = () => {
    if (isOpen) return close();
    ignoreSecondTap();
    const likes = chosen !== LIKE;
    wobble.setValue(likes ? 0 : 1);
    run(wobble, likes ? 1 : 0, 150);
    void choose(likes ? LIKE : 0, likes ? -1 : 0);
  };
  const pick = (code: number) => {
    close();
    setJumping(code);
    jump.setValue(0);
    run(jump, 1, 500, () => setJumping(0));
    void choose(code);
  };
  const { group, focus, handlers } = usePickerGestures({ isOpen, chosen, onChoose: pick });

  const tilt = time.interpolate({
    inputRange: [0, 150],
    outputRange: ['0deg', '20deg'],
    extrapolate: 'clamp',
  });
  const shrink = time.interpolate({ inputRange: [0, 150], outputRange: [1, 0.8], extrapolate: 'clamp' });
  const rotate = wobble.interpolate({
    inputRange: [0, 0.2, 0.8, 1],
    outputRange: ['0deg', '20deg', '-15deg', '0deg'],
  });
  const swell = wobble.interpolate({ inputRange: [0, 0.2, 0.8, 1], outputRange: [1, 0.8, 1.15, 1] });
  const scale = Animated.multiply(shrink, swell);
  return (
    <View style={styles.area} {...handlers} onTouchEnd={release} onTouchCancel={release}>
      {jumping > 0 && (
        <Animated.View style={[styles.jump, jumpFrom(jumping, jump)]} pointerEvents="none">
          <ReactionIcon code={jumping} size={ICON} />
        </Animated.View>
      )}
      <TouchableOpacity
        style={styles.button}
        activeOpacity={0.7}
        delayLongPress={LONG_PRESS}
        onLongPress={open}
        onPress={tap}
        role="button"
        aria-label={label}
        aria-pressed={chosen > 0}
      >
        <Animated.View style={{ transform: [{ rotate: isDrawn ? tilt : rotate }, { scale }] }}>
          {chosen > LIKE ? (
            <ReactionIcon code={chosen} size={scaleSize(20)} />
          ) : (
            <Icon name={chosen ? 'thumbs-up' : 'thumbs-up-outline'} size={scaleSize(20)} color={color} />
          )}
        </Animated.View>
        <Animated.Text style={[styles.label, { color, transform: [{ scale }] }]} numberOfLines={1}>
          {label}
        </Animated.Text>
      </TouchableOpacity>
      {isDrawn && <ReactionGroup ref={group} time={time} focus={focus} onChoose={pick} />}
    </View>
  );
}

/** A copy of the chosen icon leaps from its place in the group onto the button. */
const jumpFrom = (code: number, jump: Animated.Value) => ({
  transform: [
    {
      translateX: jump.interpolate({
        inputRange: [0, 1],
        outputRange: [((code - 0.5) * GROUP_WIDTH) / 6 - ICON / 2, scaleSize(10)],
      }),
    },
    { translateY: jump.interpolate({ inputRange: [0, 0.4, 1], outputRange: [-60, -110, 0] }) },
    { scale: jump.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) },
  ],
});

const styles = StyleSheet.create({
  // The open group reaches over the button beside it.
  area: { flex: 1, zIndex: 1 },
  jump: { bottom: 0, left: 0, position: 'absolute' },
  button: {
    alignItems: 'center',
    columnGap: scaleSize(6),
    flexDirection: 'row',
    height: scaleSize(44),
    justifyContent: 'center',
  },
  label: AppTexts.label,
});
