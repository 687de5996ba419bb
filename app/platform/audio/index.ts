import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface AudioReport {
  /** In seconds; 0 until the sound has loaded. */
  duration: number;
  currentTime: number;
  ended: boolean;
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
  void setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: false });
  const player = createAudioPlayer({ uri }, { updateInterval: 250 });
  const listener = player.addListener('playbackStatusUpdate', ({ duration, currentTime, didJustFinish }) =>
    onReport({ duration: Number.isFinite(duration) ? duration : 0, currentTime, ended: didJustFinish }),
  );
  return {
    play: () => player.play(),
    pause: () => player.pause(),
    seek: seconds => void player.seekTo(seconds),
    release: () => {
      listener.remove();
      player.pause();
      player.remove();
    },
  };
}
