import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';

import { useGoesWithScreen } from './useGoesWithScreen';

interface FlashMessage {
  message: string;
  description?: string;
  type?: 'success' | 'danger' | 'warning' | 'info';
  /** Milliseconds it stays. */
  duration?: number;
}

const colours = {
  success: AppColors.success,
  danger: AppColors.danger,
  warning: AppColors.orangeMVA,
  info: AppColors.secondary2,
};

let show: (message: FlashMessage) => void = () => {};

/** A short notice at the top of the app that goes by itself. */
export const showMessage = (message: FlashMessage) => show(message);

export function FlashMessageHost() {
  const { top } = useSafeAreaInsets();
  const [flash, setFlash] = useState<FlashMessage | null>(null);
  useEffect(() => {
    show = setFlash;
    return () => {
      show = () => {};
    };
  }, []);
  useEffect(() => {
    if (!flash) return;
    const timer = setTimeout(() => setFlash(null), flash.duration ?? 2000);
    return () => clearTimeout(timer);
  }, [flash]);
  useGoesWithScreen(flash, () => setFlash(null));
  if (!flash) return null;
  return (
    <Pressable
      style={[styles.flash, { backgroundColor: colours[flash.type ?? 'info'], top: top + scaleSize(8) }]}
      onPress={() => setFlash(null)}
      role="alert"
    >
      <Text style={styles.message}>{flash.message}</Text>
      {flash.description && <Text style={styles.description}>{flash.description}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  flash: {
    borderRadius: scaleSize(8),
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
    left: AppMetrics.padding / 2,
    padding: scaleSize(14),
    position: 'absolute',
    right: AppMetrics.padding / 2,
    zIndex: 1100,
  },
  message: AppTexts.onColour,
  description: {
    ...font(13, 'regular', AppColors.white),
    marginTop: scaleSize(4),
  },
});
