import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { isLike, stored } from '@/utils/stored';

/** Of screens that lie over each other, those that follow: whoever changes the choice tells them. */
const listeners = new Set<(key: string, value: unknown) => void>();

/**
 * A choice that the phone keeps: `[value, choose, ready]`. Wait for `ready` before asking the back end, so that
 * one request goes out, not two. A screen that is open keeps its own, unless it `follows` what is chosen on others.
 */
export function useStoredChoice<T>(
  key: string,
  fallback: T,
  { follows = false } = {},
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
    if (!follows) return;
    const listener = (changed: string, next: unknown) => hear(changed, next);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, [follows]);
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
