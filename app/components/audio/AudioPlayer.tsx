import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppMetrics, scaleSize } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { AudioControls } from './AudioControls';
import { AudioSeekBar } from './AudioSeekBar';
import type { Sound } from './Sound';

interface Props {
  /** Held by the screen, so that it plays on while the player is scrolled out of view. */
  sound: Sound;
  data: { id: number; url?: string };
  /** Loads the address if `data` has no `url`; called when the sound is first played. */
  onClickPlay: (id: number, onSuccess: (audio: { url: string }) => void) => void;
}

/** Plays one sound: a button and a bar to seek on. */
export function AudioPlayer({ sound, data: { id, url }, onClickPlay }: Props) {
  const { paused, totalLength, currentPosition } = useSyncExternalStore(sound.subscribe, sound.getState);
  const start = (address: string) => {
    sound.open(fileUrl(address));
    sound.play();
  };
  const play = () => {
    if (sound.isOpen) sound.play();
    else if (url) start(url);
    else onClickPlay(id, reply => reply.url && start(reply.url));
  };
  return (
    <View style={styles.player}>
      <AudioControls paused={paused} onPressPlay={play} onPressPause={sound.pause} />
      <AudioSeekBar
        trackLength={totalLength}
        currentPosition={currentPosition}
        loading={!paused && totalLength <= 1}
        onSeek={seconds => {
          sound.seek(seconds);
          play();
        }}
        onSlidingStart={sound.pause}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  player: {
    alignItems: 'flex-end',
    columnGap: scaleSize(5),
    flexDirection: 'row',
    paddingHorizontal: AppMetrics.padding,
    paddingVertical: scaleSize(5),
  },
});
