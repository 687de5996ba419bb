import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

/** Lists what was read. "?" is refused with an alert; "..." is looked up for a while. */
export default function GalleryScanner() {
  const [codes, setCodes] = useState<string[]>([]);
  const [modal, setModal] = useState(false);
  const read = (text: string) => {
    setCodes(list => [...list, text]);
    if (text === '?') AppGlobals.showAlert('error', 'Lỗi', 'QRCode không hợp lệ');
    if (text !== '...') return;
    AppGlobals.setLoading(true);
    setTimeout(() => AppGlobals.setLoading(false), 5000);
  };
  return (
    <FeatureScreen title="Scanner">
      <ScanView onCode={read} />
      <View style={styles.panel}>
        <Text style={styles.codes}>Đã quét: {codes.join(' ')}</Text>
        <AppButton label="QRScanModal" onPress={() => setModal(true)} />
      </View>
      <QRScanModal
        visible={modal}
        onRequestClose={() => setModal(false)}
        onSuccess={({ data }) => {
          setModal(false);
          read(data);
        }}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: AppColors.white, padding: AppMetrics.padding },
  codes: {
    ...AppTexts.body,
    marginBottom: scaleSize(10),
  },
});
