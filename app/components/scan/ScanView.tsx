import { useIsFocused } from '@react-navigation/native';
import { type Ref, useState } from 'react';

import type { CameraHandle } from '@/platform/camera';

import { type Ask, useAsk } from '../hooks/useAsk';
import { QRCodeScanner } from './QRCodeScanner';
import { TorchButton } from './TorchButton';

interface Props {
  /** For a photo of what is being scanned. */
  ref?: Ref<CameraHandle>;
  /**
   * Looks up what it stands for by `ask`, as `useAsk` gives it: that is given up once another screen lies over the
   * scanner, whose place a late reply would take. Nothing is read until it has ended; where it ends with false, after a
   * failure, the label in view is read again.
   */
  onCode: (text: string, ask: Ask) => Promise<unknown> | void;
  pause?: boolean;
  cameraType?: 'back' | 'front';
}

/** The scanner of a screen that looks up what it reads. */
export function ScanView({ ref, onCode, pause, cameraType }: Props) {
  const ask = useAsk(useIsFocused());
  const [torch, setTorch] = useState(false);
  return (
    <QRCodeScanner
      ref={ref}
      flashMode={torch}
      cameraType={cameraType}
      pause={pause}
      onSuccess={({ data }) => onCode(data, ask)}
    >
      <TorchButton on={torch} onPress={() => setTorch(!torch)} />
    </QRCodeScanner>
  );
}
