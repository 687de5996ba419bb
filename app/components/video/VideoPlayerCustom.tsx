/*
 * Joins the hooks for playback, full screen and controls, and shares their results between the
 * video and what lies over it. Events of the video change the playback state, which returns to the
 * video as props; only seeking goes through its ref. The order of the layers matters: the area
 * that catches taps covers the video and its signs, and the controls come last, so that their
 * buttons are pressed before it.
 */
import { useEffect, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { device } from '@/platform/device';
import { Video } from '@/platform/video';
import { AppColors } from '@/theme';

import { pauseSounds } from '../audio/Sound';
import { Controls } from './Controls';
import { ErrorSign, Loader } from './signs';
import type { PlayerProps } from './types';
import { useControls, useTaps } from './useControls';
import { useFullscreen } from './useFullscreen';
import { usePlayback } from './usePlayback';

export type { VideoPlayerHandle } from './types';

/** The app's video player. A tap shows or hides its controls, a double tap switches full screen. */
export function VideoPlayerCustom(props: PlayerProps) {
  const { source, rate, repeat, playWhenInactive, playInBackground, poster, pointerEvents } = props;
  const controls = useControls(props);
  const { showControls, switchControls, pressed } = controls;
  const screen = useFullscreen(props);
  // Shows the controls at the end, so that the user can leave or replay the video; not if nothing can be
  // pressed.
  const showWayOut = () => pointerEvents !== 'none' && !showControls && switchControls();
  // An `onEnd` from the caller replaces `showWayOut`, so the controls then don't appear by
  // themselves at the end. `holdControls` keeps the bars from hiding while a finger is on the seek
  // bar.
  const { video, ...playback } = usePlayback(
    { ...props, onEnd: props.onEnd ?? showWayOut },
    controls.holdControls,
  );
  const { paused, play } = playback;
  // The props count only for the first render; afterwards the slider alone sets the volume. A
  // muted player starts at 0, and raising the slider makes it heard.
  const [volume, setVolume] = useState(props.muted ? 0 : (props.volume ?? 1));

  // Without a list of dependencies the handle is renewed after each render, so callers get the
  // `play` that knows the current props.
  useImperativeHandle(props.ref, () => ({ playThisVideo: play }));
  // Reduced to yes or no, so that other sounds are paused when the video becomes audible and not
  // at each move of the slider: going from 0 to 0.1 pauses them, from 0.3 to 0.4 doesn't.
  const isHeard = !paused && volume > 0;
  useEffect(() => {
    if (isHeard) pauseSounds();
  }, [isHeard]);

  // With `tapAnywhereToPause` a tap plays or pauses only while the controls are visible; when they
  // are hidden, the first tap just shows them.
  const tap = useTaps(
    props.doubleTapTime,
    props.tapAnywhereToPause && showControls ? pressed(() => play(paused)) : switchControls,
    pressed(screen.toggleFullscreen),
  );
  return (
    <View style={[styles.player, props.style ?? styles.fill]} pointerEvents={pointerEvents}>
      <Video
        source={source}
        rate={rate}
        repeat={repeat}
        playWhenInactive={playWhenInactive}
        playInBackground={playInBackground}
        {...playback.events}
        ref={video}
        paused={paused}
        muted={volume <= 0}
        volume={volume}
        resizeMode={screen.resizeMode}
        poster={device.platform === 'android' ? poster : undefined}
        style={[styles.video, props.videoStyle]}
      />
      {playback.error && <ErrorSign />}
      {playback.loading && <Loader />}
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={tap}
        role="button"
        aria-label={showControls ? 'Ẩn nút điều khiển' : 'Hiện nút điều khiển'}
      />
      <Controls
        player={props}
        controls={controls}
        screen={screen}
        playback={playback}
        volume={volume}
        onChangeVolume={setVolume}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  player: { backgroundColor: AppColors.black, overflow: 'hidden' },
  fill: { flex: 1 },
  video: { ...StyleSheet.absoluteFill },
});
