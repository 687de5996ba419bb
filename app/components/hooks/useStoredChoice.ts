import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { isLike, stored } from '@/utils/stored';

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
  const choose = useCallback(
    (next: T) => {
      chosen.current = true;
      setValue(next);
      entry.set(next).catch(() => {});
    },
    [entry],
  );
  return [value, choose, ready];
}
