import { useEffect, useEffectEvent } from 'react';

import { onNavigated } from '@/navigation/currentRoute';

/**
 * Milliseconds in which a change of screen doesn't hide the notice: a form that has been saved closes with its
 * notice, which has to stay readable over the next screen.
 */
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
