import { useEffect, useEffectEvent, useRef } from 'react';

import { type Reload, reloads, reloadShown } from '@/store/shown';

/**
 * For data that a screen loads without `useLoad`: `reloadShown` and `reloadAfter` call `reload` while the
 * screen is visible. Returns a ref that holds the listener during that time.
 */
export function useReloadListener(reload: (how: Reload) => void, isShown: boolean) {
  const reloadNow = useEffectEvent(reload);
  const whileShown = useRef<(how: Reload) => void>(undefined);
  useEffect(() => {
    if (!isShown) return;
    const listener = (how: Reload) => reloadNow(how);
    reloads.add(listener);
    whileShown.current = listener;
    return () => {
      reloads.delete(listener);
      whileShown.current = undefined;
    };
  }, [isShown]);
  return whileShown;
}

/**
 * Returns a function to call after a save: if the user has left the screen meanwhile, it reloads the one they
 * are on now.
 */
export function useLateReload() {
  const left = useRef(false);
  useEffect(() => {
    left.current = false;
    return () => {
      left.current = true;
    };
  }, []);
  return (reload = reloadShown) => void (left.current && reload());
}
