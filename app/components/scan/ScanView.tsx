import { useIsFocused } from '@react-navigation/native';
import { type Ref, useState } from 'react';

import type { CameraHandle } from '@/platform/camera';

import { type LoadOnDemand, useLoadOnDemand } from '../hooks/useLoadOnDemand';
import { QRCodeScanner } from './QRCodeScanner';
import { TorchButton } from './TorchButton';

interface Props {
  /** Handle that takes a photo of what is being scanned. */
  ref?: Ref<CameraHandle>;
  /**
   * Looks up a code with `ask`, which works like the function from `useLoadOnDemand`. The request is cancelled
   * when another screen opens over the scanner, as a late response could replace that screen. Nothing else is
   * scanned until `onCode` has resolved. If it resolves to false, as after a failure, or if the request was
   * cancelled, the label in view is read again.
   */
  onCode: (text: string, ask: LoadOnDemand) => Promise<unknown> | void;
  pause?: boolean;
  cameraType?: 'back' | 'front';
}

/** The scanner of a screen that looks up what it reads. */
export function ScanView({ ref, onCode, pause, cameraType }: Props) {
  const ask = useLoadOnDemand(useIsFocused());
  const [torch, setTorch] = useState(false);
  const look = async (text: string) => {
    let isGivenUp = false;
    const came = await onCode(text, async asked => {
      const well = await ask(asked);
      isGivenUp = well === undefined;
      return well;
    });
    return isGivenUp ? false : came;
  };
  return (
    <QRCodeScanner
      ref={ref}
      flashMode={torch}
      cameraType={cameraType}
      pause={pause}
      onSuccess={({ data }) => look(data)}
    >
      <TorchButton on={torch} onPress={() => setTorch(!torch)} />
    </QRCodeScanner>
  );
}
