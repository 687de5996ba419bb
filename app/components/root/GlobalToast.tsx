import { useEffect, useState } from 'react';
import Toast, { type ToastShowParams } from 'react-native-toast-message';

import { AppGlobals } from '@/notices/AppGlobals';

import { toastConfig } from './toastConfig';

/** The root's toasts. Their code is loaded with the first one. */
export function GlobalToast() {
  const [toast, setToast] = useState<ToastShowParams>();
  useEffect(() => {
    AppGlobals.Toast = { show: setToast };
    return () => {
      AppGlobals.Toast = null;
    };
  }, []);
  useEffect(() => {
    if (toast) Toast.show(toast);
  }, [toast]);
  return toast && <Toast config={toastConfig} />;
}
