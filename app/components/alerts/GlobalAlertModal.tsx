import { useCallback, useEffect, useRef, useState } from 'react';

import { AppGlobals } from '../AppGlobals';
import { ModalLayer } from '../layers/ModalLayer';
import { AlertCard, type AlertIcon } from './AlertCard';

interface Alert {
  icon: AlertIcon;
  title: string;
  message: string;
  onOk?: () => void;
  onCancel?: () => void;
}

/** The root's alert, opened through `AppGlobals`. A newer alert takes the place of the one shown. */
export function GlobalAlertModal() {
  const [alert, setAlert] = useState<Alert | null>(null);
  const shown = useRef<Alert | null>(null);

  const open = useCallback((next: Alert | null) => {
    shown.current = next;
    setAlert(next);
  }, []);
  /** Closes first: a callback that calls `hideAlert` or opens the next alert finds none shown. */
  const close = useCallback(
    (callback: 'onOk' | 'onCancel') => {
      const closed = shown.current;
      if (!closed) return;
      open(null);
      closed[callback]?.();
    },
    [open],
  );

  useEffect(() => {
    AppGlobals.AlertModal = {
      show: (icon, title, message = '', onOk, onCancel) => open({ icon, title, message, onOk, onCancel }),
      hide: () => close('onOk'),
    };
    return () => {
      AppGlobals.AlertModal = null;
    };
  }, [open, close]);

  return (
    <ModalLayer visible={alert !== null} inPlace>
      {alert && (
        <AlertCard
          icon={alert.icon}
          title={alert.title}
          message={alert.message}
          confirm={{ label: 'OK', onPress: () => close('onOk') }}
          cancel={alert.onCancel && { label: 'CANCEL', onPress: () => close('onCancel') }}
        />
      )}
    </ModalLayer>
  );
}
