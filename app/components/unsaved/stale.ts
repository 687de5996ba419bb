import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { onBackOnline } from '@/platform/network';
import { Listeners } from '@/utils/listeners';

/** Functions that reload stale data, by the screen that shows it. */
const outdated = new Map<object, Set<() => void>>();
const listeners = new Listeners();

/**
 * Marks the screen as stale, because reloading it after a change has failed. Tries again once there is a
 * network.
 */
export function useMarkStale(isOutdated: boolean, reload: () => void) {
  const screen = use(NavigationRouteContext);
  const readAgain = useEffectEvent(reload);
  useEffect(() => {
    if (!screen || !isOutdated) return;
    const entry = () => readAgain();
    outdated.set(screen, new Set(outdated.get(screen)).add(entry));
    listeners.tell();
    const stopListening = onBackOnline(entry);
    return () => {
      stopListening();
      const left = new Set(outdated.get(screen));
      left.delete(entry);
      if (left.size) outdated.set(screen, left);
      else outdated.delete(screen);
      listeners.tell();
    };
  }, [screen, isOutdated]);
}

/**
 * Returns a function that reloads the screen if it is stale, otherwise undefined. Nothing can be decided or
 * saved on a stale screen, as that could undo a saved change, or repeat it.
 */
export function useStaleReload(): (() => void) | undefined {
  const screen = use(NavigationRouteContext);
  const entries = useSyncExternalStore(listeners.subscribe, () =>
    screen ? outdated.get(screen) : undefined,
  );
  return entries && (() => entries.forEach(readAgain => readAgain()));
}
