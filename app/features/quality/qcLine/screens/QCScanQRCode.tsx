import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { CodeField } from '@/components/inputs/CodeField';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import type { CameraHandle } from '@/platform/camera';
import { AppColors, scaleSize } from '@/theme';

import { scanQrCode } from '../requests';
import { garmentOf } from '../results';
import { QCScanSlice } from '../slice';
import type { ScannedCode } from '../types';

const NEW_GARMENT = 1;
const REPAIRED_GARMENT = 2;

/** `side` is the longer one: photos taken upright are 400 pixels wide. */
const PHOTO = { side: 533, quality: 0.3 };

/** Reads the label of a garment for the screen that opened it. */
export default function QCScanQRCode() {
  const {
    type,
    phongBanID,
    canManually = false,
    checkQRCode = true,
    onSuccess,
    onCancelScan,
  } = useParams<'QCScanQRCode'>();
  const navigation = useNavigation();
  const leave = useCloseScreen();
  const ask = useLoadOnDemand();
  const camera = useRef<CameraHandle>(null);
  const [side, setSide] = useState<'back' | 'front'>('back');
  const [pending, setPending] = useState('');

  const finish = (...found: Parameters<NonNullable<typeof onSuccess>>) => {
    if (!onSuccess || !navigation.isFocused()) return;
    onSuccess(...found);
    leave();
  };

  const take = async (code: string) => {
    if (!code) return undefined;
    setPending(code);
    // Without a photo the garment can still be noted.
    const photo = type === NEW_GARMENT ? camera.current?.takePhoto(PHOTO).catch(() => undefined) : undefined;
    if (!checkQRCode) return finish(code, await photo);

    let reply: ScannedCode | undefined;
    const isKnown = await ask(scanQrCode(code, phongBanID, answer => (reply = answer)));
    const garment = garmentOf(reply);
    const { assignError, notAssignError } = Strings.screens.quality.messages;
    if (isKnown && type === NEW_GARMENT && !garment) return finish(code, await photo);
    if (garment && type === REPAIRED_GARMENT) return finish(code, garment);
    if (isKnown && navigation.isFocused())
      await dialogs.tell('QC_00', garment ? assignError : notAssignError, 'error');
    setPending('');
    return isKnown;
  };

  return (
    <FeatureScreen
      slice={QCScanSlice}
      title={Strings.screens.quality.scanQRCode}
      onBack={() => {
        onCancelScan?.();
        leave();
      }}
      right={
        <ButtonAction
          iconName="camera-reverse-outline"
          label="Đổi máy ảnh"
          iconSize={26}
          onPress={() => setSide(side === 'back' ? 'front' : 'back')}
        />
      }
    >
      {canManually && (
        // On top, where no keyboard covers it.
        <View style={styles.typed}>
          <CodeField
            value={pending}
            placeholder="Enter QRCode"
            onChange={setPending}
            onSubmit={code => void take(code)}
          />
        </View>
      )}
      <ScanView ref={camera} cameraType={side} pause={pending !== ''} onCode={take} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  typed: { backgroundColor: AppColors.white, padding: scaleSize(10) },
});
