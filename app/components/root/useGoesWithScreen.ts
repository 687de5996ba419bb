import { useEffect, useEffectEvent } from 'react';

import { onNavigated } from '@/navigation/NavigationService';

/** A notice that closes its own screen is read over the next one, which opens within this time. */
const CLOSING = 500;

/** Hides a short notice when the screen it lies over goes: it would cover what the user does on the next. */
export function useGoesWithScreen(notice: object | null | undefined, hide: () => void) {
  const leave = useEffectEvent(hide);
  useEffect(() => {
    if (!notice) return;
    const since = Date.now();
    return onNavigated(() => {
      if (Date.now() - since > CLOSING) leave();
    });
  }, [notice]);
}
