import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { type PropsWithChildren, useEffect } from 'react';

import { confirmDiscard, leaveFreely } from './confirmDiscard';
import { watchPhone } from './draftSlots';
import { useStaleReload } from './stale';
import { type UnsavedTracker, UnsavedTrackerContext, useUnsavedTracker } from './unsavedTracker';

/** The screens there are, by the keys of their routes. */
const screens = new Map<string, UnsavedTracker>();

interface Route {
  key?: string;
  state?: { routes: readonly Route[] };
}

/** Whether something typed into a screen, or into one of its tabs, isn't stored. */
export const holdsUnsaved = ({ key = '', state }: Route): boolean =>
  Boolean(screens.get(key)?.holds() || state?.routes.some(holdsUnsaved));

/** The same of all screens. */
export const anyUnsaved = () => [...screens.values()].some(screen => screen.holds());

/**
 * Around every screen: with something typed that isn't stored none is left without a question, be it by its arrow,
 * the back key, a swipe, or because the user goes to a screen under it.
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
  const isOutdated = useStaleReload() !== undefined;
  usePreventRemove(unsaved, ({ data }: { data: { action: NavigationAction } }) => {
    const mayBeStored = isOutdated || holder.doubted() !== undefined;
    // Once for all that go together.
    confirmDiscard(true, () => leaveFreely(() => navigation.dispatch(data.action)), mayBeStored);
  });
  return <UnsavedTrackerContext value={holder}>{children}</UnsavedTrackerContext>;
}
