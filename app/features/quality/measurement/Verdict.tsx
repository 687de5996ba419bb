import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Strings } from '@/i18n';
import { nativeDriver } from '@/platform/animation';
import { AppColors, font, scaleSize } from '@/theme';

interface Props {
  passed: boolean;
  onEnd: () => void;
}

export const verdictText = (passed: boolean) => (passed ? Strings.screens.quality.dat : 'Ngoài dung sai');

/** How long the verdict is shown, in ms: short, as a glance is enough. */
const STAY = 1600;

/** Whether the garment just sent is within its tolerances. The next one can be measured meanwhile. */
export function Verdict({ passed, onEnd }: Props) {
  const [shown] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const play = { useNativeDriver: nativeDriver };
    const animation = Animated.sequence([
      Animated.spring(shown, { toValue: 1, friction: 5, ...play }),
      Animated.timing(shown, { toValue: 0, delay: STAY, duration: 250, ...play }),
    ]);
    animation.start(({ finished }) => finished && end());
    return () => animation.stop();
  }, [shown]);
  const color = passed ? AppColors.deepAccent : AppColors.danger;
  return (
    <View style={styles.layer} pointerEvents="none" role="alert">
      <Animated.View
        style={[styles.sign, { backgroundColor: color, opacity: shown, transform: [{ scale: shown }] }]}
      >
        <Icon
          name={passed ? 'checkmark-circle' : 'close-circle'}
          size={scaleSize(90)}
          color={AppColors.white}
        />
        <Text style={styles.text}>{verdictText(passed)}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sign: { alignItems: 'center', borderRadius: scaleSize(20), padding: scaleSize(24), width: scaleSize(200) },
  text: { ...font(20, 'bold', AppColors.white), textAlign: 'center' },
});
