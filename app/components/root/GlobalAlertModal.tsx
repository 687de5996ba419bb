import { useEffect, useMemo, useRef, useState } from 'react';

import { getCurrentScreen, onNavigated } from '@/navigation/currentRoute';
import { type Alert, type AlertHandle, AppGlobals } from '@/notices/AppGlobals';

import { AlertCard } from '../alerts/AlertCard';
import { ModalLayer } from '../layers/ModalLayer';

/** The root's alert, opened through `AppGlobals`. A newer alert takes the place of the one shown. */
export function GlobalAlertModal() {
  const [alert, setAlert] = useState<Alert | null>(null);
  const shown = useRef<Alert | null>(null);
  const [count, setCount] = useState(0);

  const { show, close, drop } = useMemo(() => {
    const put = (next: Alert | null) => {
      const former = shown.current;
      shown.current = next;
      setAlert(next);
      setCount(before => before + 1);
      return former;
    };
    return {
      show: ((next: Alert) => put(next)?.onReplaced?.()) as AlertHandle['show'],
      /** Closes first: a callback that calls `hideAlert` or opens the next alert finds none shown. */
      close: (callback: 'onOk' | 'onCancel') => put(null)?.[callback]?.(),
      /** Closes the alert without an answer, which never counts as a yes. */
      drop: () => {
        const former = put(null);
        (former?.onReplaced ?? former?.onCancel)?.();
      },
    };
  }, []);

  useEffect(() => {
    AppGlobals.AlertModal = { show, hide: () => close('onOk'), drop };
    return () => {
      // Android can take down all views and keep the app running: the next dialog would wait for this one forever.
      drop();
      AppGlobals.AlertModal = null;
    };
  }, [show, close, drop]);

  // A question is dropped when the user goes to another screen, as it is about what they saw before. A notice
  // stays.
  useEffect(() => {
    if (!alert?.onCancel) return;
    const asked = getCurrentScreen();
    return onNavigated(() => getCurrentScreen() !== asked && drop());
  }, [alert, drop]);

  return (
    <ModalLayer visible={alert !== null} inPlace>
      {alert && (
        <AlertCard
          // Each alert gets new buttons, so that a second tap on the last one's "OK" doesn't answer it.
          key={count}
          icon={alert.icon}
          title={alert.title}
          message={alert.message}
          about={alert.about}
          confirm={{ label: alert.okLabel ?? 'OK', onPress: () => close('onOk') }}
          cancel={
            alert.onCancel && { label: alert.cancelLabel ?? 'CANCEL', onPress: () => close('onCancel') }
          }
        />
      )}
    </ModalLayer>
  );
}
