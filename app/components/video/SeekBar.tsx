/*
 * Draws the playback position as a bar with a handle, and turns drags, arrow keys and screen
 * reader steps into times in seconds. It doesn't change the time itself: it reports the start,
 * moves and end of a drag, and draws the `time` that the caller hands back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { useDrag } from '../hooks/useDrag';
import { clock, placeOfTime, timeOfPlace, within } from './rules';
import { steps } from './steps';

interface Props {
  time: number;
  duration: number;
  seekColor?: string;
  /** Colour of the part that hasn't been played yet. */
  trackColor?: string;
  /** These get the time under the finger. */
  onStart: (time: number) => void;
  onMove: (time: number) => void;
  onEnd: (time: number) => void;
}

export function SeekBar({
  time,
  duration,
  seekColor = AppColors.white,
  trackColor = 'rgba(255, 255, 255, 0.35)',
  onStart,
  onMove,
  onEnd,
}: Props) {
  // Stays 0 until the first layout; `placeOfTime` and `timeOfPlace` both give 0 until then.
  const [width, setWidth] = useState(0);
  // Where the drag began, in the units of `width`. Moves are reported as distances from there, so
  // it stays fixed until the next drag.
  const seekerOffset = useRef(0);
  const seekerPosition = placeOfTime(time, duration, width);
  // With 80 seconds on a bar 300 wide, a drag begun at 75 and moved by 75 stands at 150, which is
  // 40 seconds.
  const timeAt = (distance: number) => timeOfPlace(seekerOffset.current + distance, duration, width);
  const drag = useDrag({
    onStart: place => {
      seekerOffset.current = within(place, width);
      onStart(timeAt(0));
    },
    onMove: distance => onMove(timeAt(distance)),
    onEnd: distance => onEnd(timeAt(distance)),
  });
  // A step is played as a whole drag, since the start is where `usePlayback` notes whether the
  // video was paused, and the end restores that. At 78 of 80 seconds a step forward gives 83,
  // which is cut to 80.
  const jump = (direction: number) => {
    onStart(time);
    onEnd(within(time + direction * JUMP, duration));
  };
  const colour = { backgroundColor: seekColor };
  return (
    <View
      style={styles.bar}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      role="slider"
      aria-label="Vị trí phát"
      aria-valuemin={0}
      aria-valuemax={Math.round(duration)}
      aria-valuenow={Math.round(time)}
      aria-valuetext={clock(time)}
      {...steps(jump)}
      {...drag}
    >
      <View style={[styles.track, { backgroundColor: trackColor }]} pointerEvents="none">
        <View style={[styles.fill, colour, { width: seekerPosition }]} />
      </View>
      <View style={[styles.handle, colour, { left: seekerPosition - HANDLE / 2 }]} pointerEvents="none" />
    </View>
  );
}

/** Seconds. */
const JUMP = 5;
/**
 * Half of this is taken off the left offset, so the middle of the handle marks the time.
 */
const HANDLE = scaleSize(14);

const styles = StyleSheet.create({
  bar: { height: scaleSize(36), justifyContent: 'center', marginHorizontal: scaleSize(16) },
  track: { borderRadius: 2, height: 3, overflow: 'hidden' },
  fill: { height: '100%' },
  handle: { borderRadius: HANDLE / 2, height: HANDLE, position: 'absolute', width: HANDLE },
});
