/*
 * Keeps whether the player fills the screen and how the picture is fitted, and turns the app on
 * its side if `useLandscape` is set. The props give the first state; after that `toggleFullscreen`
 * changes it.
 */
import { useEffect, useRef, useState } from 'react';

import { lockLandscape, lockPortrait } from '@/platform/display';

import type { PlayerProps } from './types';

export function useFullscreen(options: PlayerProps) {
  const [resizeMode, setResizeMode] = useState(options.resizeMode ?? 'contain');
  // A picture that starts as 'cover' counts as full screen, so the first press leaves it.
  const [isFullscreen, setFullscreen] = useState(options.isFullScreen || resizeMode === 'cover');

  // A ref, because the clean-up on closing needs the latest value. A player that hasn't turned the
  // app leaves its orientation alone.
  const turned = useRef(false);
  const turn = (landscape: boolean) => {
    turned.current = landscape;
    (landscape ? lockLandscape : lockPortrait)();
  };
  // Turns the app upright again when the player is closed, in whatever way.
  useEffect(() => () => void (turned.current && lockPortrait()), []);

  const toggleFullscreen = () => {
    const enter = !isFullscreen;
    setFullscreen(enter);
    if (options.toggleResizeModeOnFullscreen) setResizeMode(enter ? 'cover' : 'contain');
    if (options.useLandscape) turn(enter);
    (enter ? options.onEnterFullscreen : options.onExitFullscreen)?.();
  };
  return { resizeMode, isFullscreen, toggleFullscreen };
}
