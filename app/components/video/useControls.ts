import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/platform/animation';

import type { PlayerProps } from './types';

/** The bars over the video: they leave by themselves when nothing has been touched for a while. */
export function useControls({
  showOnStart = true,
  controlTimeout,
  controlAnimationTiming = 300,
  onShowControls,
  onHideControls,
}: PlayerProps) {
  const [showControls, setShowControls] = useState(showOnStart);
  const [held, holdControls] = useState(false);
  const [touches, touchControls] = useReducer((count: number) => count + 1, 0);
  const [shown] = useState(() => new Animated.Value(showOnStart ? 1 : 0));

  const switchControls = () => {
    setShowControls(!showControls);
    (showControls ? onHideControls : onShowControls)?.();
  };

  const timeOut = useEffectEvent(switchControls);
  useEffect(() => {
    if (!showControls || held) return;
    const timer = setTimeout(() => timeOut(), controlTimeout || 15000);
    return () => clearTimeout(timer);
  }, [showControls, held, touches, controlTimeout]);

  useEffect(() => {
    const animation = Animated.timing(shown, {
      toValue: showControls ? 1 : 0,
      duration: controlAnimationTiming,
      useNativeDriver: nativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [showControls, controlAnimationTiming, shown]);

  /** Wraps the action of a control, so that pressing it restarts the time until the controls hide. */
  const pressed = (action: () => void) => () => {
    action();
    touchControls();
  };
  return { showControls, shown, switchControls, holdControls, pressed };
}

/** Tells a double tap from a single one, which is known only once no second has followed. */
export function useTaps(doubleTapTime = 250, onSingle: () => void, onDouble: () => void) {
  const [tapped, setTapped] = useState(false);
  const single = useEffectEvent(onSingle);
  useEffect(() => {
    if (!tapped) return;
    const timer = setTimeout(() => {
      setTapped(false);
      single();
    }, doubleTapTime);
    return () => clearTimeout(timer);
  }, [tapped, doubleTapTime]);

  return () => {
    setTapped(!tapped);
    if (tapped) onDouble();
  };
}
