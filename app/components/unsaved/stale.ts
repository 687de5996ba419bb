import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { onBackOnline } from '@/platform/network';
import { Listeners } from '@/utils/listeners';

interface Entry {
  reload: () => void;
  blocks: boolean;
}

/** Reloads that have failed, by the screen that shows the stale data. */
const outdated = new Map<object, Set<Entry>>();
const listeners = new Listeners();

/**
 * Pause between retries, in milliseconds. Random, so that not all phones reload at once after a server has
 * restarted.
 */
const retryPause = () => 60_000 * (1 + Math.random());

interface Options {
  /**
   * Whether deciding and saving are blocked until the data has been reloaded. Turn it off if the user has
   * changed nothing: the data is then only a little old.
   */
  blocks?: boolean;
  /** Whether the user sees the data. Hidden data isn't reloaded. */
  isShown?: boolean;
}

/**
 * Shows a warning above the screen while `isOutdated`, because reloading its data has failed. Retries in the
 * background: when the network returns, and every minute or two.
 */
export function useMarkStale(
  isOutdated: boolean,
  reload: (how: { inBackground: boolean }) => void,
  { blocks = true, isShown = true }: Options = {},
) {
  const screen = use(NavigationRouteContext);
  const readAgain = useEffectEvent(reload);
  useEffect(() => {
    if (!screen || !isOutdated) return;
    const entry = { reload: () => readAgain({ inBackground: false }), blocks };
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
    const retry = () => readAgain({ inBackground: true });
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

/**
 * Whether the screen may lack a change that has been saved. Deciding or saving anything could then undo or
 * repeat that change.
 */
export const useIsBlocked = () => [...(useEntries() ?? [])].some(({ blocks }) => blocks);

/** Returns a function that reloads what is stale on the screen; undefined if nothing is. */
export function useStaleReload(): (() => void) | undefined {
  const entries = useEntries();
  return entries && (() => entries.forEach(({ reload }) => reload()));
}
