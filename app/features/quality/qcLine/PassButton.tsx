import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { BigButton } from './BigButton';
import type { IgnoredPress } from './useIgnoredPress';
import type { Results } from './useResults';

interface Props {
  results: Results | undefined;
  ignored: IgnoredPress;
}

/** Counts a garment as passed. */
export function PassButton({ results, ignored }: Props) {
  return (
    <>
      <BigButton
        huge
        label="Đạt"
        icon="checkmark-circle-outline"
        color={AppColors.deepAccent}
        disabled={!results}
        onPress={() => (results?.pass() ? ignored.clear() : ignored.note())}
      />
      {ignored.isNoted && (
        <View style={styles.note} pointerEvents="none" role="alert">
          <Text style={styles.text}>Chưa tính thêm</Text>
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
