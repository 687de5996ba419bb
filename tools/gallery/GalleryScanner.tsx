/*
 * Codes reach one handler by two ways, the embedded ScanView and the QRScanModal opened from a
 * button, so both behave alike afterwards. The handler keeps the text for the list on the panel
 * and then reacts to the two special codes. Photos take a separate path through the camera ref
 * that ScanView fills, and do not touch the codes.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppGlobals } from '@/notices/AppGlobals';
import type { CameraHandle } from '@/platform/camera';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

/** Lists the scanned codes. "?" is rejected with an alert; "..." shows the loading indicator. */
export default function GalleryScanner() {
  const [codes, setCodes] = useState<string[]>([]);
  const [modal, setModal] = useState(false);
  const camera = useRef<CameraHandle>(null);
  const [photo, setPhoto] = useState('');
  // While the ref is empty, or when no photo comes back, the address becomes '' and the image is
  // left out of the panel.
  const takePhoto = async () =>
    setPhoto((await camera.current?.takePhoto({ side: 400, quality: 0.3 }))?.uri ?? '');
  const read = (text: string) => {
    // Every text is added before it is judged, so "?" and "..." are listed too. The updater form
    // keeps both codes when two arrive before the next render.
    setCodes(list => [...list, text]);
    if (text === '?') AppGlobals.showAlert('error', 'Lỗi', 'QRCode không hợp lệ');
    if (text !== '...') return;
    AppGlobals.setLoading(true);
    // The answer is not read; the request just gives the indicator a real wait, and finally ends
    // it on success and failure alike.
    void fetch('/looked-up').finally(() => AppGlobals.setLoading(false));
  };
  return (
    <FeatureScreen title="Scanner">
      <ScanView ref={camera} onCode={read} />
      <View style={styles.panel}>
        <Text style={styles.codes}>Đã quét: {codes.join(' ')}</Text>
        {!!photo && (
          <Image source={{ uri: photo }} style={styles.photo} accessible aria-label="Ảnh vừa chụp" />
        )}
        <AppButton label="Chụp ảnh" onPress={takePhoto} />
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
  panel: { backgroundColor: AppColors.white, gap: scaleSize(10), padding: AppMetrics.padding },
  photo: { height: scaleSize(120), width: scaleSize(90) },
  codes: {
    ...AppTexts.body,
    marginBottom: scaleSize(10),
  },
});
