import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { isLike, storageItem } from '@/utils/storageItem';

/** Listeners of open screens that follow choices made on other screens. */
const followers = new Set<(key: string, chosen: unknown) => void>();

/**
 * State that is persisted on the phone: `[value, choose, ready]`. `choose()` resets it. Wait for `ready` before
 * sending a request, or it is sent twice: with the fallback and with the persisted value. An open screen keeps
 * its own value, unless it `follows` choices made on other screens.
 */
export function usePersistedState<T>(
  key: string,
  fallback: T,
  { follows = false } = {},
): [value: T, choose: (value?: T) => void, ready: boolean] {
  const entry = useMemo(() => storageItem<T | null>(key, null), [key]);
  const [value, setValue] = useState(fallback);
  const [ready, setReady] = useState(false);
  const chosen = useRef(false);
  const showStored = useEffectEvent((held: T | null) => {
    if (!chosen.current && isLike(held, fallback)) setValue(held);
    setReady(true);
  });
  useEffect(() => {
    entry.get().then(held => showStored(held));
  }, [entry]);
  const showChosenElsewhere = useEffectEvent((changed: string, next: unknown) => {
    if (changed !== key) return;
    if (next === null) setValue(fallback);
    else if (isLike(next, fallback)) setValue(next);
  });
  useEffect(() => {
    if (!follows) return;
    const follower = (changed: string, next: unknown) => showChosenElsewhere(changed, next);
    followers.add(follower);
    return () => void followers.delete(follower);
  }, [follows]);
  const none = useRef(fallback);
  useEffect(() => {
    none.current = fallback;
  });
  const choose = useCallback(
    (next: T | null = null) => {
      chosen.current = true;
      setValue(next ?? none.current);
      for (const showChoice of followers) showChoice(key, next);
      entry.set(next).catch(() => {});
    },
    [entry, key],
  );
  return [value, choose, ready];
}
