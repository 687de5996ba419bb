import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

import { AppGlobals } from '@/notices/AppGlobals';

export interface AudioReport {
  /** In seconds; 0 until the sound has loaded. */
  duration: number;
  currentTime: number;
  /**
   * The phone can also pause and resume the sound, for example for a call. Undefined while the sound is waiting
   * for data.
   */
  playing?: boolean;
  ended: boolean;
  /** The sound can't be loaded, or no further: it has to be opened again. */
  failed: boolean;
}

export interface Audio {
  play: () => void;
  pause: () => void;
  seek: (seconds: number) => void;
  /** Ends it for good. */
  release: () => void;
}

/** In milliseconds: by then a sound that was started must be playing, or at least loading. */
const PATIENCE = 1000;

/** A sound without anything to see. It plays on a muted phone too, but only while the app is in front. */
export function openAudio(uri: string, onReport: (report: AudioReport) => void): Audio {
  void setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: false,
    interruptionMode: 'doNotMix',
  });
  const player = createAudioPlayer(
    { uri },
    {
      updateInterval: 250,
      // Without this, an iPhone also stops the video for which this sound was paused. On Android it would keep
      // the user's music silent.
      keepAudioSessionActive: Platform.OS === 'ios',
    },
  );
  let isLoaded = false;
  /** Position in seconds that was asked for and hasn't been reached yet. */
  let place: number | undefined;
  const go = async () => {
    const sought = place;
    // On an iPhone, seeking before the sound is loaded would crash the app.
    if (!isLoaded || sought === undefined) return;
    // Without the zeros, iOS would go to any position nearby that is quicker to reach.
    await player.seekTo(sought, 0, 0);
    if (place === sought) place = undefined;
  };
  const listener = player.addListener('playbackStatusUpdate', status => {
    if (status.isLoaded && !isLoaded) {
      isLoaded = true;
      void go();
    }
    onReport({
      duration: Number.isFinite(status.duration) ? status.duration : 0,
      currentTime: place ?? status.currentTime,
      playing: status.isLoaded && !status.isBuffering ? status.playing : undefined,
      ended: status.didJustFinish,
      failed: !!status.error,
    });
  });
  let watch: ReturnType<typeof setInterval> | undefined;
  const pause = () => {
    clearInterval(watch);
    player.pause();
  };
  /** During a call phones play no other sound, and don't report that. */
  const giveUpIfSilent = () => {
    if (player.isBuffering) return;
    clearInterval(watch);
    if (player.playing) return;
    // Otherwise Android starts playing once the call is over.
    player.pause();
    onReport({ duration: 0, currentTime: 0, playing: false, ended: false, failed: false });
    AppGlobals.showToast({ type: 'info', text1: 'Máy đang bận cuộc gọi, chưa phát được âm thanh' });
  };
  return {
    play: () => {
      player.play();
      clearInterval(watch);
      watch = setInterval(giveUpIfSilent, PATIENCE);
    },
    pause,
    seek: seconds => {
      place = seconds;
      void go();
    },
    release: () => {
      listener.remove();
      pause();
      player.remove();
      // Otherwise Android would keep the player and its data in memory for much longer.
      player.release();
    },
  };
}
