import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { type PropsWithChildren, useEffect } from 'react';

import { confirmDiscard, leaveFreely } from './confirmDiscard';
import { watchPhone } from './draftSlots';
import { useIsBlocked } from './stale';
import { type UnsavedTracker, UnsavedTrackerContext, useUnsavedTracker } from './unsavedTracker';

/** Trackers of all open screens, by route key. */
const screens = new Map<string, UnsavedTracker>();

interface Route {
  key?: string;
  state?: { routes: readonly Route[] };
}

/** Whether a screen or one of its tabs has unsaved input. */
export const holdsUnsaved = ({ key = '', state }: Route): boolean =>
  Boolean(screens.get(key)?.holds() || state?.routes.some(holdsUnsaved));

/** Whether any screen has unsaved input. */
export const anyUnsaved = () => [...screens.values()].some(screen => screen.holds());

/**
 * Wraps every screen, and asks the user before they leave it with unsaved input: by the back arrow, the back
 * key, a swipe, or by going to a screen below it.
 */
export function UnsavedGuard({ route, children }: PropsWithChildren<{ route: string }>) {
  const [holder, unsaved] = useUnsavedTracker();
  const navigation = useNavigation();
  useEffect(watchPhone, []);
  useEffect(() => {
    screens.set(route, holder);
    return () => {
      screens.delete(route);
      holder.goOn('left');
    };
  }, [route, holder]);
  const isOutdated = useIsBlocked();
  usePreventRemove(unsaved, ({ data }: { data: { action: NavigationAction } }) => {
    const mayBeStored = isOutdated || holder.doubted() !== undefined;
    // Asks only once if several screens close together.
    confirmDiscard(true, () => leaveFreely(() => navigation.dispatch(data.action)), mayBeStored);
  });
  return <UnsavedTrackerContext value={holder}>{children}</UnsavedTrackerContext>;
}
