/*
 * Shows the volume, from 0 to 1, as a speaker icon on a line that is solid before it and faint
 * after it. The caller owns the volume: a drag or step reports a new one, and the icon moves when
 * that comes back as a prop.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { useDrag } from '../hooks/useDrag';
import { Icon } from '../icons/Icon';
import { volumeOfPlace, within } from './rules';
import { steps } from './steps';

interface Props {
  volume: number;
  onChange: (volume: number) => void;
  onHold: (held: boolean) => void;
}

/**
 * Steps land on whole tenths: one up from 0.47 rounds 5.7 to 6 and gives 0.6.
 */
export function VolumeSlider({ volume, onChange, onHold }: Props) {
  const volumePosition = volume * WIDTH;
  // Where the drag began. `volumePosition` moves with every change, so adding the whole distance
  // to that would count earlier moves again.
  const volumeOffset = useRef(0);
  const drag = useDrag({
    onStart: () => {
      volumeOffset.current = volumePosition;
      onHold(true);
    },
    onMove: distance => onChange(volumeOfPlace(volumeOffset.current + distance, WIDTH)),
    onEnd: () => onHold(false),
  });
  return (
    <View style={styles.slider}>
      <View style={[styles.part, { width: volumePosition }]} />
      <View
        style={styles.handle}
        role="slider"
        aria-label="Âm lượng"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(volume * 100)}
        {...steps(direction => onChange(within(Math.round(volume * 10 + direction) / 10, 1)))}
        {...drag}
      >
        <View pointerEvents="none">
          <Icon
            name={volume > 0 ? 'volume-high' : 'volume-mute'}
            size={scaleSize(22)}
            color={AppColors.white}
          />
        </View>
      </View>
      <View style={[styles.part, styles.empty, { width: WIDTH - volumePosition }]} />
    </View>
  );
}

/**
 * The two parts of the line always add up to this, so the slider keeps its width at every volume.
 */
const WIDTH = scaleSize(150);

const styles = StyleSheet.create({
  slider: { alignItems: 'center', flexDirection: 'row' },
  part: { backgroundColor: AppColors.white, borderRadius: 2, height: 3 },
  empty: { opacity: 0.35 },
  handle: { alignItems: 'center', height: scaleSize(44), justifyContent: 'center', width: scaleSize(30) },
});
