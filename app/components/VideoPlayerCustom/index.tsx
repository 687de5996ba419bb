import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { navigationRef } from '@/navigation/NavigationService';
import { device } from '@/platform/device';
import { Video, type VideoProps } from '@/platform/video';
import { AppColors, font, scaleSize } from '@/theme';

import { pauseSounds } from '../AudioPlayer/Sound';
import { Bar, Control } from './Bar';
import { timerText } from './rules';
import { SeekBar } from './SeekBar';
import { ErrorSign, Loader } from './signs';
import { useControls, useTaps } from './useControls';
import { useFullscreen } from './useFullscreen';
import { usePlayback } from './usePlayback';
import { VolumeSlider } from './VolumeSlider';

export interface VideoPlayerHandle {
  playThisVideo: (play: boolean) => void;
}

/** `paused`, `muted`, `volume` and `resizeMode` say how it starts; its controls change them. */
interface Props extends Omit<VideoProps, 'ref' | 'onLoad' | 'onLoading' | 'onSeek'> {
  ref?: Ref<VideoPlayerHandle>;
  title?: string;
  /** Turns the phone on its side for full screen, and upright again after it. */
  useLandscape?: boolean;
  isFullScreen?: boolean;
  toggleResizeModeOnFullscreen?: boolean;
  showOnStart?: boolean;
  /** Milliseconds until the controls hide by themselves: 15000 unless told otherwise. */
  controlTimeout?: number;
  controlAnimationTiming?: number;
  doubleTapTime?: number;
  tapAnywhereToPause?: boolean;
  /** Step in milliseconds by which the picture follows a drag along the seek bar; without it, it waits for the end. */
  scrubbing?: number;
  seekColor?: string;
  disableBack?: boolean;
  disableVolume?: boolean;
  disableFullscreen?: boolean;
  disableTimer?: boolean;
  disableSeekbar?: boolean;
  disablePlayPause?: boolean;
  videoStyle?: StyleProp<ViewStyle>;
  onBack?: () => void;
  onEnterFullscreen?: () => void;
  onExitFullscreen?: () => void;
  onShowControls?: () => void;
  onHideControls?: () => void;
  onPlay?: () => void;
  onPause?: () => void;
}

const goBack = () => {
  if (navigationRef.canGoBack()) navigationRef.goBack();
};

/** The app's video player. A tap shows or hides its controls, a double tap switches full screen. */
export function VideoPlayerCustom({
  ref,
  title,
  useLandscape,
  isFullScreen,
  toggleResizeModeOnFullscreen,
  showOnStart = true,
  controlTimeout,
  controlAnimationTiming = 300,
  doubleTapTime = 250,
  tapAnywhereToPause,
  scrubbing = 0,
  seekColor,
  disableBack,
  disableVolume,
  disableFullscreen,
  disableTimer,
  disableSeekbar,
  disablePlayPause,
  paused: startPaused = false,
  muted = false,
  volume: startVolume = 1,
  resizeMode: startResizeMode = 'contain',
  poster,
  pointerEvents,
  style,
  videoStyle,
  onBack = goBack,
  onEnterFullscreen,
  onExitFullscreen,
  onShowControls,
  onHideControls,
  onPlay,
  onPause,
  onProgress,
  onEnd,
  onError,
  ...video
}: Props) {
  const { showControls, shown, switchControls, holdControls, touchControls } = useControls({
    showOnStart,
    controlTimeout,
    controlAnimationTiming,
    onShowControls,
    onHideControls,
  });
  const { resizeMode, isFullscreen, toggleFullscreen } = useFullscreen({
    resizeMode: startResizeMode,
    isFullScreen,
    useLandscape,
    toggleResizeModeOnFullscreen,
    onEnterFullscreen,
    onExitFullscreen,
  });
  const playback = usePlayback({
    startPaused,
    scrubbing,
    repeat: video.repeat,
    onPlay,
    onPause,
    onProgress,
    // Whoever has seen it to the end finds the way out, or back to the start.
    onEnd: onEnd ?? (() => !showControls && switchControls()),
    onError,
    onHold: holdControls,
  });
  const { paused, currentTime, duration, soughtTime, play } = playback;
  const [volume, setVolume] = useState(muted ? 0 : startVolume);
  const [showTimeRemaining, setShowTimeRemaining] = useState(true);

  useImperativeHandle(ref, () => ({ playThisVideo: play }));
  const isHeard = !paused && volume > 0;
  useEffect(() => {
    if (isHeard) pauseSounds();
  }, [isHeard]);

  /** What is pressed keeps the controls from leaving. */
  const pressed = (action: () => void) => () => {
    action();
    touchControls();
  };
  const tap = useTaps(
    doubleTapTime,
    () => (tapAnywhereToPause && showControls ? pressed(() => play(paused))() : switchControls()),
    pressed(toggleFullscreen),
  );

  const time = soughtTime ?? currentTime;
  // Whoever comes to a control by keyboard sees it.
  const bar = { shown, showControls, onFocus: () => !showControls && switchControls() };
  return (
    <View style={[styles.player, style ?? styles.fill]} pointerEvents={pointerEvents}>
      <Video
        {...video}
        {...playback.events}
        ref={playback.video}
        paused={paused}
        muted={volume <= 0}
        volume={volume}
        resizeMode={resizeMode}
        poster={device.platform === 'android' ? poster : undefined}
        style={[styles.video, videoStyle]}
      />
      {playback.error && <ErrorSign />}
      {playback.loading && <Loader />}
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={tap}
        role="button"
        aria-label={showControls ? 'Ẩn nút điều khiển' : 'Hiện nút điều khiển'}
      />
      <Bar edge="top" {...bar}>
        <Control icon="chevron-back" label="Quay lại" onPress={onBack} disabled={disableBack} />
        <View style={styles.right}>
          {!disableVolume && <VolumeSlider volume={volume} onChange={setVolume} onHold={holdControls} />}
          <Control
            icon={isFullscreen ? 'contract' : 'expand'}
            label={isFullscreen ? 'Thu nhỏ' : 'Toàn màn hình'}
            onPress={pressed(toggleFullscreen)}
            disabled={disableFullscreen}
          />
        </View>
      </Bar>
      <Bar
        edge="bottom"
        {...bar}
        above={
          !disableSeekbar && (
            <SeekBar time={time} duration={duration} seekColor={seekColor} {...playback.seekBar} />
          )
        }
      >
        <Control
          icon={paused ? 'play' : 'pause'}
          label={paused ? 'Phát' : 'Tạm dừng'}
          onPress={pressed(() => play(paused))}
          disabled={disablePlayPause}
        />
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        {disableTimer ? (
          <View style={styles.timer} />
        ) : (
          <Text
            style={styles.timer}
            onPress={pressed(() => setShowTimeRemaining(!showTimeRemaining))}
            role="button"
            aria-label={showTimeRemaining ? 'Thời gian còn lại' : 'Thời gian đã phát'}
          >
            {timerText(time, duration, showTimeRemaining)}
          </Text>
        )}
      </Bar>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { backgroundColor: AppColors.black, overflow: 'hidden' },
  fill: { flex: 1 },
  video: { ...StyleSheet.absoluteFill },
  right: { alignItems: 'center', flexDirection: 'row' },
  title: {
    ...font(15, 'medium', AppColors.white),
    flex: 1,
    textAlign: 'center',
  },
  timer: {
    ...font(14, 'regular', AppColors.white),
    minWidth: scaleSize(60),
    paddingVertical: scaleSize(12),
    textAlign: 'center',
  },
});
