import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScanEvent } from '@/platform/camera';
import { AppColors, AppFonts, font } from '@/theme';

import { ButtonAction } from '../buttons/headerButtons';
import { ModalLayer } from '../layers/ModalLayer';
import { QRCodeScanner } from './QRCodeScanner';

interface Props {
  visible: boolean;
  /** "Đóng" and the back key; hiding is left to the screen. */
  onRequestClose: () => void;
  onSuccess?: (event: ScanEvent) => void;
  pause?: boolean;
  repeat?: boolean;
}

/** A scanner over the whole window. */
export function QRScanModal({ visible, onRequestClose, onSuccess, ...scan }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [torch, setTorch] = useState(false);
  const torchLabel = torch ? 'Tắt đèn pin' : 'Bật đèn pin';
  if (torch && !visible) setTorch(false);
  return (
    <ModalLayer visible={visible} onBack={onRequestClose} label="Quét mã QR">
      <View style={styles.window}>
        <QRCodeScanner {...scan} flashMode={torch} onSuccess={event => onSuccess?.(event)} />
        <TouchableOpacity
          style={[styles.close, { top: top + 10 }]}
          onPress={onRequestClose}
          role="button"
          aria-label="Đóng"
        >
          <Text style={styles.closeText}>Đóng</Text>
        </TouchableOpacity>
        <View style={[styles.bar, { paddingBottom: bottom }]}>
          <ButtonAction
            iconName="add"
            label={torchLabel}
            onPress={() => setTorch(!torch)}
            style={styles.torch}
          />
          <Text style={styles.torchText} aria-hidden>
            {torchLabel}
          </Text>
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { backgroundColor: AppColors.white, flex: 1 },
  close: {
    alignItems: 'center',
    backgroundColor: 'rgba(150, 150, 150, 0.7)',
    borderRadius: 20,
    height: 35,
    justifyContent: 'center',
    left: 10,
    position: 'absolute',
    width: 70,
  },
  closeText: { ...AppFonts.medium, color: AppColors.white, fontSize: 16 },
  bar: { backgroundColor: AppColors.secondary2 },
  torch: { alignItems: 'center', height: 56, paddingTop: 8 },
  torchText: {
    ...font(13, 'regular', AppColors.white),
    alignSelf: 'center',
    pointerEvents: 'none',
    position: 'absolute',
    top: 32,
  },
});
