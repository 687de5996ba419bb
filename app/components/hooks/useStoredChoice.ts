import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { isLike, stored } from '@/utils/stored';

/** Screens that lie over each other show the same choice: whoever changes it tells the others. */
const listeners = new Set<(key: string, value: unknown) => void>();

/**
 * A choice that the phone keeps: `[value, choose, ready]`. Wait for `ready` before asking the back end, so that
 * one request goes out, not two.
 */
export function useStoredChoice<T>(
  key: string,
  fallback: T,
): [value: T, choose: (value: T) => void, ready: boolean] {
  const entry = useMemo(() => stored<T | null>(key, null), [key]);
  const [value, setValue] = useState(fallback);
  const [ready, setReady] = useState(false);
  const chosen = useRef(false);
  const take = useEffectEvent((held: T | null) => {
    if (!chosen.current && isLike(held, fallback)) setValue(held);
    setReady(true);
  });
  useEffect(() => {
    entry.get().then(held => take(held));
  }, [entry]);
  const hear = useEffectEvent((changed: string, next: unknown) => {
    if (changed === key && isLike(next, fallback)) setValue(next);
  });
  useEffect(() => {
    const listener = (changed: string, next: unknown) => hear(changed, next);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
  const choose = useCallback(
    (next: T) => {
      chosen.current = true;
      setValue(next);
      for (const tell of listeners) tell(key, next);
      entry.set(next).catch(() => {});
    },
    [entry, key],
  );
  return [value, choose, ready];
}
