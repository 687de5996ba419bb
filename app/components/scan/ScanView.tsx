import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useRef, useState } from 'react';

import type { CameraHandle } from '@/platform/camera';

import { QRCodeScanner } from './QRCodeScanner';
import { TorchButton } from './TorchButton';

interface Props {
  /** For a photo of what is being scanned. */
  ref?: Ref<CameraHandle>;
  /**
   * Nothing is read until it has ended, so it has to end after a failure too, best with false: then the label in view
   * is read again. `isHere` tells whether the user still has the scanner in front: what comes back later must open and
   * send nothing.
   */
  onCode: (text: string, isHere: () => boolean) => Promise<unknown> | void;
  pause?: boolean;
  cameraType?: 'back' | 'front';
}

/** The scanner of a screen that looks up what it reads. */
export function ScanView({ ref, onCode, pause, cameraType }: Props) {
  const focused = useIsFocused();
  const here = useRef(true);
  const [torch, setTorch] = useState(false);

  useEffect(() => {
    here.current = focused;
    return () => {
      here.current = false;
    };
  }, [focused]);

  return (
    <QRCodeScanner
      ref={ref}
      flashMode={torch}
      cameraType={cameraType}
      pause={pause}
      onSuccess={({ data }) => onCode(data, () => here.current)}
    >
      <TorchButton on={torch} onPress={() => setTorch(!torch)} />
    </QRCodeScanner>
  );
}
