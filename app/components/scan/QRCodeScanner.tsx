import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Animated, StyleSheet, Text, Vibration, View, type GestureResponderEvent } from 'react-native';

import { nativeDriver } from '@/platform/animation';
import { CodeCamera, useCameraAllowed, type ScanEvent } from '@/platform/camera';
import { openAppSettings } from '@/platform/links';
import { AppColors, AppFonts, AppMetrics, scaleSize, screenWidth, widthShare } from '@/theme';

import { AppButton } from '../AppButton';
import { useCovered } from '../layers/openLayers';
import { ReadFilter } from './ReadFilter';

interface Props {
  onSuccess: (event: ScanEvent) => void;
  /** Torch on. */
  flashMode?: boolean;
  cameraType?: 'back' | 'front';
  /** Reads nothing, as it does anyway while a sheet, dialog or other screen lies over it. */
  pause?: boolean;
  /** Reads the same code every two seconds while it stays in view, instead of once each time it is shown. */
  repeat?: boolean;
}

/** The camera with a square to aim at. Fills its parent. */
export function QRCodeScanner({ onSuccess, flashMode = false, cameraType = 'back', pause = false, repeat = false }: Props) {
  const focused = useIsFocused();
  const covered = useCovered();
  const allowed = useCameraAllowed();
  const [filter] = useState(() => new ReadFilter());
  const { zoom, onTouchMove } = usePinchZoom();
  const cover = useRef(new Animated.Value(1)).current;

  if (allowed === false) return <NotAllowed />;

  const onCode = (event: ScanEvent) => {
    if (!filter.isRead(event.data, { paused: pause || covered, repeat })) return;
    Vibration.vibrate();
    onSuccess(event);
  };
  const onReady = () => {
    filter.resume();
    Animated.timing(cover, { toValue: 0, duration: 300, useNativeDriver: nativeDriver }).start();
  };
  return (
    <View style={styles.fill} onTouchMove={onTouchMove}>
      {/* Behind another screen the camera is off: phones lend it to one view at a time. */}
      {allowed && focused && (
        <CodeCamera side={cameraType} torch={flashMode} zoom={zoom} onReady={onReady} onCode={onCode} />
      )}
      <Animated.View style={[StyleSheet.absoluteFill, styles.cover, { opacity: cover }]} pointerEvents="none" />
      <AimingFrame />
    </View>
  );
}
