/*
 * Builds the two bars over the video and gives each control its action. Playback, full screen,
 * volume and the visibility of the bars come from hooks that the parent runs, so the video and its
 * controls share one state; only the choice of timer text is kept here. Play, full screen and the
 * timer go through `pressed`, which restarts the time until the bars hide. The sliders hold the
 * bars open during a drag instead, the seek bar through its own handlers.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { navigationRef } from '@/navigation/NavigationService';
import { AppColors, font, scaleSize } from '@/theme';

import { Bar, Control } from './Bar';
import { timerText } from './rules';
import { SeekBar } from './SeekBar';
import type { PlayerProps } from './types';
import type { useControls } from './useControls';
import type { useFullscreen } from './useFullscreen';
import type { usePlayback } from './usePlayback';
import { VolumeSlider } from './VolumeSlider';

interface Props {
  player: PlayerProps;
  controls: ReturnType<typeof useControls>;
  screen: ReturnType<typeof useFullscreen>;
  /**
   * The ref to the video stays with the parent, which renders the video.
   */
  playback: Omit<ReturnType<typeof usePlayback>, 'video'>;
  volume: number;
  onChangeVolume: (volume: number) => void;
}

/**
 * Used by the back button when the player gets no `onBack`. On a first screen there is nothing to
 * go back to, and the press does nothing.
 */
const goBack = () => {
  if (navigationRef.canGoBack()) navigationRef.goBack();
};

/** What lies over the video: the way out, volume and full screen above, the rest below. */
export function Controls({ player, controls, screen, playback, volume, onChangeVolume }: Props) {
  // `switchControls` toggles, so the focus handler has to check `showControls` first: otherwise
  // moving the focus between visible controls would hide them.
  const { shown, showControls, switchControls, holdControls, pressed } = controls;
  // During a drag `time` is the time under the finger, so the timer and the seek bar run ahead of
  // the picture. `play` takes the state wanted, not the present one: `play(paused)` therefore
  // starts a paused video and pauses a playing one.
  const { paused, play, time, duration, seekBar } = playback;
  // At 20 of 80 seconds the timer reads "-01:00" when true and "00:20" when false.
  const [showTimeRemaining, setShowTimeRemaining] = useState(true);
  // Shows the controls when one of them gets the focus by keyboard.
  const bar = { shown, showControls, onFocus: () => !showControls && switchControls() };
  return (
    <>
      <Bar edge="top" {...bar}>
        <Control
          icon="chevron-back"
          label="Quay lại"
          onPress={player.onBack ?? goBack}
          disabled={player.disableBack}
        />
        <View style={styles.right}>
          {!player.disableVolume && (
            <VolumeSlider volume={volume} onChange={onChangeVolume} onHold={holdControls} />
          )}
          <Control
            icon={screen.isFullscreen ? 'contract' : 'expand'}
            label={screen.isFullscreen ? 'Thu nhỏ' : 'Toàn màn hình'}
            onPress={pressed(screen.toggleFullscreen)}
            disabled={player.disableFullscreen}
          />
        </View>
      </Bar>
      <Bar
        edge="bottom"
        {...bar}
        above={
          !player.disableSeekbar && (
            <SeekBar time={time} duration={duration} seekColor={player.seekColor} {...seekBar} />
          )
        }
      >
        <Control
          icon={paused ? 'play' : 'pause'}
          label={paused ? 'Phát' : 'Tạm dừng'}
          onPress={pressed(() => play(paused))}
          disabled={player.disablePlayPause}
        />
        <Text style={styles.title} numberOfLines={1}>
          {player.title}
        </Text>
        {player.disableTimer ? (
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
    </>
  );
}

/**
 * The empty view of a disabled timer uses the `timer` style too, whose minimum width keeps the
 * title from spreading to the edge.
 */
const styles = StyleSheet.create({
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
