import { useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onTransfer, transferText } from '@/notices/transfers';
import { AppColors, AppTexts, scaleSize } from '@/theme';

/** Higher than the buttons at the foot of a screen. */
const FOOT = scaleSize(76);

/** Shows the progress of a large upload or download. */
export function TransferSign() {
  const text = useSyncExternalStore(onTransfer, transferText);
  const { bottom } = useSafeAreaInsets();
  if (!text) return null;
  return (
    <View style={[styles.place, { bottom: bottom + FOOT }]}>
      <Text style={styles.sign} role="status">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the layers, as a form in one of them may be what is being sent.
  place: { alignItems: 'center', left: 0, pointerEvents: 'none', position: 'absolute', right: 0, zIndex: 60 },
  sign: {
    ...AppTexts.onColour,
    backgroundColor: AppColors.deepGrey,
    borderRadius: scaleSize(16),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(6),
  },
});
