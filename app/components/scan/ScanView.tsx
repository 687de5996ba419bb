import { useIsFocused } from '@react-navigation/native';
import { type Ref, useState } from 'react';

import type { CameraHandle } from '@/platform/camera';

import { type LoadOnDemand, useLoadOnDemand } from '../hooks/useLoadOnDemand';
import { QRCodeScanner } from './QRCodeScanner';
import { TorchButton } from './TorchButton';

interface Props {
  /** For a photo of what is being scanned. */
  ref?: Ref<CameraHandle>;
  /**
   * Looks up what a code stands for by `ask`, as `useLoadOnDemand` gives it: once another screen lies over the scanner that is
   * given up, as a late reply would take its place. Nothing is read until `onCode` has ended. Where it ends with false,
   * as after a failure, or was given up, the label in view is read again.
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
