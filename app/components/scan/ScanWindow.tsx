import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppColors, font } from '@/theme';

import { ModalLayer } from '../layers/ModalLayer';

interface Props {
  visible: boolean;
  /** Called by "Đóng" (close) and the back key; the screen has to hide the window itself. */
  onRequestClose: () => void;
  children: ReactNode;
}

/** Holds a scanner over everything. */
export function ScanWindow({ visible, onRequestClose, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalLayer visible={visible} onBack={onRequestClose} label="Quét mã QR">
      <View style={styles.window}>
        {children}
        <TouchableOpacity
          style={[styles.close, { top: top + 10 }]}
          onPress={onRequestClose}
          role="button"
          aria-label="Đóng"
        >
          <Text style={styles.closeText}>Đóng</Text>
        </TouchableOpacity>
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
  closeText: font(16, 'medium', AppColors.white),
});
