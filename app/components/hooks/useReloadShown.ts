import { useEffect, useEffectEvent } from 'react';

const listeners = new Set<() => void>();

/** Something was stored after its screen was left: what is shown instead may date from before. */
export const reloadShown = () => listeners.forEach(reload => reload());

/** Loads again on `reloadShown`, as long as it is `shown`. */
export function useReloadShown(load: () => void, shown: boolean) {
  const reload = useEffectEvent(load);
  useEffect(() => {
    if (!shown) return;
    const listener = () => reload();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, [shown]);
}
