import { useEffect, useEffectEvent, useRef } from 'react';

import { reloads, reloadShown } from '@/store/shown';

/**
 * For what a screen reads by other ways than `useLoad`: `reload` is what `reloadShown` and `reloadAfter` call as long as it is
 * shown. Gives the way to call it then.
 */
export function useReloadListener(reload: (away: number) => void, isShown: boolean) {
  const reloadNow = useEffectEvent(reload);
  const whileShown = useRef<(away: number) => void>(undefined);
  useEffect(() => {
    if (!isShown) return;
    const listener = (away: number) => reloadNow(away);
    reloads.add(listener);
    whileShown.current = listener;
    return () => {
      reloads.delete(listener);
      whileShown.current = undefined;
    };
  }, [isShown]);
  return whileShown;
}

/** Gives what to call once something is stored: whoever has left meanwhile sees it where he is now. */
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
