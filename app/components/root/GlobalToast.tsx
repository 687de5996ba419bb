import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { type ToastShowParams } from 'react-native-toast-message';

import { AppGlobals } from '@/notices/AppGlobals';
import { AppMetrics, scaleSize } from '@/theme';

import { toastConfig } from './toastConfig';
import { useGoesWithScreen } from './useGoesWithScreen';

/** Higher than the buttons at the foot of a screen. */
const FOOT = scaleSize(76);

/** The root's toasts, which cover neither title bar nor buttons. Their code is loaded with the first one. */
export function GlobalToast() {
  const { top, bottom } = useSafeAreaInsets();
  const [toast, setToast] = useState<ToastShowParams>();
  useEffect(() => {
    AppGlobals.Toast = { show: setToast, hide: () => setToast(undefined) };
    return () => {
      AppGlobals.Toast = null;
    };
  }, []);
  useEffect(() => {
    // Some toasts stay until they are closed, and not everybody thinks of swiping: a press closes them, too.
    if (toast) Toast.show({ onPress: () => Toast.hide(), ...toast });
  }, [toast]);
  useGoesWithScreen(toast, () => Toast.hide());
  return (
    toast && <Toast config={toastConfig} topOffset={top + AppMetrics.header} bottomOffset={bottom + FOOT} />
  );
}
