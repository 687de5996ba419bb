import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { QRCodeScanner } from './QRCodeScanner';
import { ScanWindow } from './ScanWindow';
import { TorchButton } from './TorchButton';

interface Props {
  isShow: boolean;
  /** The screen has to hide the scanner itself, also after a scan. */
  onClose: () => void;
  /** Works like `onSuccess` of `QRCodeScanner`, if the scanner stays open. */
  onScanned: (read: { qr: string }) => unknown;
}

/** A scanner over the whole window, for one code, or for one after the other as long as the screen leaves it open. */
export function ScanQRPopup({ isShow, onClose, onScanned }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [torch, setTorch] = useState(false);
  return (
    <ScanWindow visible={isShow} onRequestClose={onClose}>
      <QRCodeScanner flashMode={torch} onSuccess={({ data }) => data && onScanned({ qr: data })} />
      <TorchButton on={torch} onPress={() => setTorch(!torch)} inset={bottom} />
    </ScanWindow>
  );
}
