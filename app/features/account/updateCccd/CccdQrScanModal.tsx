/*
 * Gets the text of a card's QR code and hands it to `onScanned`, whichever way it was read. The
 * live camera reports it directly; a chosen photo is cropped first and then searched for a code.
 * `cameraOn` switches between the two ways, and the parent decides what the text means and when
 * the window closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { PhotoCropper } from '@/components/photos/PhotoCropper';
import { QRCodeScanner } from '@/components/scan/QRCodeScanner';
import { ScanWindow } from '@/components/scan/ScanWindow';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { codeInPhoto } from '@/platform/camera';
import { choosePhotos, type CroppedPhoto, type PickedFile } from '@/platform/filePicker';
import { AppColors, scaleSize } from '@/theme';

interface Props {
  isShow: boolean;
  /** The screen has to hide the scanner itself, also after `onScanned`. */
  onClose: () => void;
  /**
   * `qr` is never empty: both ways of reading drop an empty result.
   */
  onScanned: (read: { qr: string }) => void;
}

const GUIDE =
  'SAU KHI CHỌN ẢNH, BẠN CẦN PHẢI CẮT ẢNH RÕ NÉT VÀ GẦN SÁT VỚI ĐƯỜNG VIỀN CỦA MÃ QR CODE => ĐỂ CÓ KẾT QUẢ TỐT NHẤT';

/** Scans the code of a card with either camera, or reads it from a photo. */
export function CccdQrScanModal({ isShow, onClose, onScanned }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [torch, setTorch] = useState(false);
  const [side, setSide] = useState<'back' | 'front'>('back');
  const [cameraOn, setCameraOn] = useState(true);
  const [photo, setPhoto] = useState<PickedFile>();
  // Set while rendering, so that a window closed with the camera off opens with it on next time.
  // It can't loop, as the condition is false once the camera is on.
  if (!isShow && !cameraOn) setCameraOn(true);

  const choosePhoto = async () => {
    // Refusing the guide leaves the camera running.
    if (!(await dialogs.ask('HƯỚNG DẪN', GUIDE, ['Tiếp tục', 'Hủy']))) return;
    // The camera goes off before the picker opens and stays off afterwards, even if no photo is
    // picked; the middle button then turns it on again.
    setCameraOn(false);
    // A small code in a corner needs every pixel there is.
    const [picked] = await choosePhotos(1, { side: 4000, quality: 1 });
    setPhoto(picked);
  };
  // The photo is dropped whether or not a code was found, which closes the cropper. After a
  // failure the window stays open with the camera off, so the user turns it on before choosing
  // another photo.
  const read = async ({ uri }: CroppedPhoto) => {
    const qr = await codeInPhoto(uri);
    setPhoto(undefined);
    if (qr) onScanned({ qr });
    else AppGlobals.showToast({ type: 'error', text1: 'Scan Qr không thành công' });
  };
  // The cropper stands beside the scan window, not inside it, and depends on `photo` alone.
  return (
    <>
      <ScanWindow visible={isShow} onRequestClose={onClose}>
        {cameraOn ? (
          <QRCodeScanner
            flashMode={torch}
            cameraType={side}
            onSuccess={({ data }) => data && onScanned({ qr: data })}
          />
        ) : (
          <View style={styles.off} />
        )}
        <View style={[styles.bar, { paddingBottom: scaleSize(12) + bottom }]}>
          <ButtonAction
            iconName="camera-reverse"
            iconSize={28}
            style={styles.button}
            onPress={() => setSide(side === 'back' ? 'front' : 'back')}
          />
          <AppButton
            label={cameraOn ? 'Chọn ảnh' : 'Mở camera'}
            onPress={() => (cameraOn ? void choosePhoto() : setCameraOn(true))}
            style={styles.choose}
          />
          <ButtonAction
            iconName={torch ? 'flash-off-sharp' : 'flash-sharp'}
            iconSize={28}
            label="Đèn pin"
            style={styles.button}
            onPress={() => setTorch(!torch)}
          />
        </View>
      </ScanWindow>
      <PhotoCropper photo={photo} onCropped={read} onCancel={() => setPhoto(undefined)} />
    </>
  );
}

/**
 * `off` fills the camera's place in black, which keeps the bar at the bottom while the camera is
 * off.
 */
const styles = StyleSheet.create({
  off: { backgroundColor: AppColors.black, flex: 1 },
  bar: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(24),
    paddingTop: scaleSize(12),
  },
  button: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  choose: { minWidth: scaleSize(140) },
});
