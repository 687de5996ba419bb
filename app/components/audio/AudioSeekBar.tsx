import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { clock } from '../video/rules';
import { SeekBar } from '../video/SeekBar';

interface Props {
  trackLength: number;
  currentPosition: number;
  loading: boolean;
  onSeek: (seconds: number) => void;
  onSlidingStart: () => void;
}

/** How much has been played and how much is left, over a bar that seeks. */
export function AudioSeekBar({ trackLength, currentPosition, loading, onSeek, onSlidingStart }: Props) {
  const [sought, setSought] = useState<number>();
  const time = sought ?? currentPosition;
  return (
    <View style={styles.bar}>
      <View style={styles.times}>
        <Text style={styles.time}>{clock(time)}</Text>
        <Text style={styles.time}>
          {trackLength > 1 ? `-${clock(trackLength - time)}` : loading && 'Đang tải…'}
        </Text>
      </View>
      <SeekBar
        time={time}
        duration={Math.max(trackLength, 1, currentPosition)}
        seekColor={AppColors.secondary2}
        trackColor={AppColors.deepGrey}
        onStart={seconds => {
          setSought(seconds);
          onSlidingStart();
        }}
        onMove={setSought}
        onEnd={seconds => {
          setSought(undefined);
          onSeek(seconds);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1 },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: scaleSize(16) },
  time: font(11, 'regular', AppColors.black),
});
