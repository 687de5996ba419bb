import { useEffect, useState } from 'react';
import { StyleSheet, Text, Vibration, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { BigButton } from './BigButton';
import type { Results } from './useResults';

/** Milliseconds for which the note about an ignored press is shown. */
const SHOWN = 2000;

/** Counts a garment as passed. An ignored press may have been meant for the next garment, so the inspector has to notice it. */
export function PassButton({ results }: { results: Results | undefined }) {
  const [ignored, setIgnored] = useState(0);
  useEffect(() => {
    if (!ignored) return;
    const timer = setTimeout(() => setIgnored(0), SHOWN);
    return () => clearTimeout(timer);
  }, [ignored]);
  const press = () => {
    if (results?.pass()) return setIgnored(0);
    // The inspector is looking at the garment.
    Vibration.vibrate();
    setIgnored(ignored + 1);
  };
  return (
    <>
      <BigButton
        huge
        label="Đạt"
        icon="checkmark-circle-outline"
        color={AppColors.deepAccent}
        disabled={!results}
        onPress={press}
      />
      {ignored > 0 && (
        <View style={styles.note} pointerEvents="none" role="alert">
          <Text style={styles.text}>Quá nhanh, chưa tính</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // On the upper edge of the button, which is the right one of two in its bar.
  note: {
    backgroundColor: AppColors.danger,
    borderRadius: scaleSize(8),
    left: '50%',
    marginLeft: scaleSize(8),
    position: 'absolute',
    right: scaleSize(14),
    top: -scaleSize(6),
  },
  text: { ...AppTexts.onColour, textAlign: 'center' },
});
