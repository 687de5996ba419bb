import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { withCover } from '@/notices/senders';
import { onBackOnline } from '@/platform/network';
import { Listeners } from '@/utils/listeners';

interface Entry {
  reload: () => void;
  blocks: boolean;
}

/** What is stale, by the screen that shows it. */
const outdated = new Map<object, Set<Entry>>();
const listeners = new Listeners();

/** In milliseconds. At random, as all phones would otherwise ask a server that has just restarted at the same moment. */
const retryPause = () => 60_000 * (1 + Math.random());

interface Options {
  /**
   * Whether nothing can be decided or saved meanwhile. Turn it off if the user hasn't changed anything: the data is
   * just older than it should be.
   */
  blocks?: boolean;
  /** Whether the user sees the data: it isn't reloaded otherwise. */
  isShown?: boolean;
}

/**
 * Says above the screen that its data is stale, because reloading it has failed. Tries again by itself, without covering
 * the screen: once there is a network, and every few minutes.
 */
export function useMarkStale(
  isOutdated: boolean,
  reload: () => void,
  { blocks = true, isShown = true }: Options = {},
) {
  const screen = use(NavigationRouteContext);
  const readAgain = useEffectEvent(reload);
  useEffect(() => {
    if (!screen || !isOutdated) return;
    const entry = { reload: () => readAgain(), blocks };
    outdated.set(screen, new Set(outdated.get(screen)).add(entry));
    listeners.tell();
    return () => {
      const left = new Set(outdated.get(screen));
      left.delete(entry);
      if (left.size) outdated.set(screen, left);
      else outdated.delete(screen);
      listeners.tell();
    };
  }, [screen, isOutdated, blocks]);
  useEffect(() => {
    if (!isOutdated || !isShown) return;
    const retry = () => withCover(false, () => readAgain());
    const stopListening = onBackOnline(retry);
    const timer = setInterval(retry, retryPause());
    return () => {
      stopListening();
      clearInterval(timer);
    };
  }, [isOutdated, isShown]);
}

const useEntries = () => {
  const screen = use(NavigationRouteContext);
  return useSyncExternalStore(listeners.subscribe, () => (screen ? outdated.get(screen) : undefined));
};

/** Whether the screen lacks a change that may be saved: deciding or saving anything could undo it, or repeat it. */
export const useIsBlocked = () => [...(useEntries() ?? [])].some(({ blocks }) => blocks);

/** Returns a function that reloads what is stale on the screen; undefined if nothing is. */
export function useStaleReload(): (() => void) | undefined {
  const entries = useEntries();
  return entries && (() => entries.forEach(({ reload }) => reload()));
}
