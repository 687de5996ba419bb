import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { syncBundle } from '@/platform/bundle';
import { normalizeError } from '@/services/normalizeError';
import { keepAll } from '@/store/whileAway';
import { AppColors, font, scaleSize } from '@/theme';

interface Props {
  visible: boolean;
  onError: (message: string) => void;
}

/** Downloads the newer script bundle behind a small figure in the corner; the app restarts on it by itself. */
export function BundleUpdateProgress({ visible, onError }: Props) {
  const [received, setReceived] = useState(0);
  useEffect(() => {
    if (visible) syncBundle(setReceived, keepAll).catch(failure => onError(normalizeError(failure).message));
  }, [visible, onError]);
  if (!visible) return null;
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
