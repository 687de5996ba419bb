import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { onBackOnline } from '@/platform/network';
import { Listeners } from '@/utils/listeners';

/** How to read again what a change has left out of date, by the screen that shows it. */
const outdated = new Map<object, Set<() => void>>();
const listeners = new Listeners();

/**
 * Says that something on this screen dates from before a change, as reading it again has failed; tries again once
 * there is a network.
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
 * How to read the screen again, where it isn't current: then nothing can be decided or saved on it, as that would undo
 * what is stored, or do it twice.
 */
export function useStaleReload(): (() => void) | undefined {
  const screen = use(NavigationRouteContext);
  const entries = useSyncExternalStore(listeners.subscribe, () =>
    screen ? outdated.get(screen) : undefined,
  );
  return entries && (() => entries.forEach(readAgain => readAgain()));
}
