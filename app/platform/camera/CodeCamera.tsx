import { type BarcodeScanningResult, CameraView, useCameraPermissions } from 'expo-camera';
import {
  type Ref,
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';

import { photoOf, type PhotoSize, type PickedFile } from '../filePicker';
import { KeepsAwake, useScanning } from './awake';
import { codeText } from './codeInPhoto';

export interface ScanEvent {
  /** The text of the code. */
  data: string;
}

/** What the camera can do beside reading codes. */
export interface CameraHandle {
  /** Takes what is in view; nothing while the camera isn't ready. */
  takePhoto: (size?: PhotoSize) => Promise<PickedFile | undefined>;
}

interface Props {
  ref?: Ref<CameraHandle>;
  side: 'back' | 'front';
  torch: boolean;
  /** 0 to 1 */
  zoom: number;
  onReady: () => void;
  /** The camera can't start, or something else holds it, such as a video call. It may still become ready. */
  onFailure: () => void;
  /** Called several times a second for as long as a code is in view. */
  onCode: (event: ScanEvent) => void;
}

const takers: ((mine: boolean) => void)[] = [];

/**
 * A phone lends its camera to one view at a time, and Android's view, when it closes, takes it from whoever has
 * it. So the newest view has it, and the one before gets it back afterwards.
 */
function useTurn() {
  const [mine, setMine] = useState(false);
  useEffect(() => {
    takers.at(-1)?.(false);
    takers.push(setMine);
    setMine(true);
    return () => {
      takers.splice(takers.indexOf(setMine), 1);
      takers.at(-1)?.(true);
    };
  }, []);
  return mine;
}

/** Milliseconds after which a camera that hasn't started counts as failed: Android reports no error while a call holds it. */
const START_LIMIT = 5000;

/** The camera's picture. It keeps focusing by itself and reads QR codes. */
export function CodeCamera({ ref, side, torch, zoom, onReady, onFailure, onCode }: Props) {
  const mine = useTurn();
  const camera = useRef<CameraView>(null);
  const ready = useRef(false);
  const hasFailed = useRef(false);
  const { isScanning, renew } = useScanning();
  const failUnlessReady = useEffectEvent(() => {
    if (!ready.current) onFailure();
  });
  useEffect(() => {
    if (!mine) return;
    const timer = setTimeout(() => failUnlessReady(), START_LIMIT);
    return () => {
      clearTimeout(timer);
      ready.current = false;
    };
  }, [mine]);
  useImperativeHandle(ref, () => ({
    takePhoto: async size => {
      if (!camera.current || !ready.current) return undefined;
      return photoOf(await camera.current.takePictureAsync({ shutterSound: false }), size);
    },
  }));
  const latest = useRef(onCode);
  useEffect(() => {
    latest.current = onCode;
  });
  // Reading is never switched off: Android would start the whole camera anew each time.
  const onScanned = useCallback(
    (code: BarcodeScanningResult) => {
      renew();
      latest.current({ data: codeText(code) });
    },
    [renew],
  );
  if (!mine) return null;
  return (
    <>
      {isScanning && <KeepsAwake />}
      <CameraView
        ref={camera}
        style={StyleSheet.absoluteFill}
        facing={side}
        enableTorch={torch}
        zoom={zoom}
        pictureSize={pictureSize}
        // The app stays upright, so an iPhone held sideways would take photos that lie on their side.
        responsiveOrientationWhenOrientationLocked
        barcodeScannerSettings={qrOnly}
        onBarcodeScanned={onScanned}
        onMountError={() => {
          hasFailed.current = true;
          onFailure();
        }}
        onCameraReady={() => {
          // An iPhone also calls this after a failure.
          if (Platform.OS === 'ios' && hasFailed.current) return;
          ready.current = true;
          onReady();
        }}
      />
    </>
  );
}

const qrOnly = { barcodeTypes: ['qr' as const] };

/** Left to itself, an iPhone takes its largest photo: who has scanned a label would wait for twelve million pixels. */
const pictureSize = Platform.OS === 'ios' ? 'High' : undefined;

/** Asks for the camera where it isn't allowed yet, and looks again when the user comes back from the settings. */
export function useCameraAllowed(): boolean | undefined {
  const [permission, ask, look] = useCameraPermissions();
  const asked = useRef(false);
  useEffect(() => {
    if (!permission || permission.granted || asked.current) return;
    asked.current = true;
    if (permission.canAskAgain) void ask();
  }, [permission, ask]);
  useEffect(() => {
    const listener = AppState.addEventListener('change', state => state === 'active' && look());
    return () => listener.remove();
  }, [look]);
  return permission?.granted;
}
