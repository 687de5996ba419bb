import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { syncBundle } from '@/platform/bundle';
import { normalizeError } from '@/services/normalizeError';
import { mayRestart } from '@/store/restart';
import { AppColors, font, scaleSize } from '@/theme';

interface Props {
  visible: boolean;
  onError: (message: string) => void;
}

/**
 * Downloads a newer JavaScript bundle and shows its progress in the corner. The app restarts with it as soon as
 * that loses no work.
 */
export function BundleUpdateProgress({ visible, onError }: Props) {
  const [received, setReceived] = useState(0);
  const [waits, setWaits] = useState(false);
  useEffect(() => {
    if (visible)
      syncBundle(setReceived, mayRestart).then(
        // The bundle starts with the app's next start.
        () => setWaits(true),
        failure => onError(normalizeError(failure).message),
      );
  }, [visible, onError]);
  if (!visible || waits) return null;
  return (
    <View style={styles.place} pointerEvents="none">
      <Text style={styles.progress}>{Math.round(received * 100)} %</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { bottom: scaleSize(5), position: 'absolute', right: scaleSize(10) },
  progress: font(14, 'italic', AppColors.blackMVA),
});
