import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScanEvent } from '@/platform/camera';
import { AppColors, font } from '@/theme';

import { ButtonAction } from '../buttons/headerButtons';
import { QRCodeScanner } from './QRCodeScanner';
import { ScanWindow } from './ScanWindow';

interface Props {
  visible: boolean;
  onRequestClose: () => void;
  onSuccess?: (event: ScanEvent) => void;
  pause?: boolean;
  repeat?: boolean;
}

/** A scanner over the whole window. */
export function QRScanModal({ visible, onRequestClose, onSuccess, ...scan }: Props) {
  const { bottom } = useSafeAreaInsets();
  // Stays on for the next label, as the shelf will still be dark.
  const [torch, setTorch] = useState(false);
  const torchLabel = torch ? 'Tắt đèn pin' : 'Bật đèn pin';
  return (
    <ScanWindow visible={visible} onRequestClose={onRequestClose}>
      <QRCodeScanner {...scan} flashMode={torch} onSuccess={event => onSuccess?.(event)} />
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        <ButtonAction
          iconName="add"
          label={torchLabel}
          onPress={() => setTorch(!torch)}
          style={styles.torch}
        />
        <Text style={styles.torchText} maxFontSizeMultiplier={1.3} aria-hidden>
          {torchLabel}
        </Text>
      </View>
    </ScanWindow>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: AppColors.secondary2 },
  // A header's button reaches beyond its place, which would push the text off the screen.
  torch: { alignItems: 'center', height: 56, marginVertical: 0, paddingTop: 8 },
  torchText: {
    ...font(13, 'regular', AppColors.white),
    alignSelf: 'center',
    pointerEvents: 'none',
    position: 'absolute',
    top: 32,
  },
});
