import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface AudioReport {
  /** In seconds; 0 until the sound has loaded. */
  duration: number;
  currentTime: number;
  /** The phone stops it and lets it go on too, as for a call. Unknown while it waits for data. */
  playing?: boolean;
  ended: boolean;
  /** It can't be loaded, or no further: it has to be opened again. */
  failed: boolean;
}

export interface Audio {
  play: () => void;
  pause: () => void;
  seek: (seconds: number) => void;
  /** Ends it for good. */
  release: () => void;
}

/** A sound without anything to see. It plays on a muted phone too, but only while the app is in front. */
export function openAudio(uri: string, onReport: (report: AudioReport) => void): Audio {
  void setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: false,
    interruptionMode: 'doNotMix',
  });
  const player = createAudioPlayer({ uri }, { updateInterval: 250 });
  const listener = player.addListener('playbackStatusUpdate', status =>
    onReport({
      duration: Number.isFinite(status.duration) ? status.duration : 0,
      currentTime: status.currentTime,
      playing: status.isLoaded && !status.isBuffering ? status.playing : undefined,
      ended: status.didJustFinish,
      failed: !!status.error,
    }),
  );
  return {
    play: () => player.play(),
    pause: () => player.pause(),
    // iOS would take any place that is quicker to reach.
    seek: seconds => void player.seekTo(seconds, 0, 0),
    release: () => {
      listener.remove();
      player.pause();
      player.remove();
    },
  };
}
