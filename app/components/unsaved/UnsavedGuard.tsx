import {
  type NavigationAction,
  useIsFocused,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';

import { isConnected, onBackOnline } from '@/platform/network';
import { sameDay } from '@/utils/dates';

import { everyMinute } from '../hooks/useMinuteTick';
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

type Props = PropsWithChildren<{ route: string }>;

/**
 * Wraps every screen, and asks the user before they leave it with unsaved input: by the back arrow, the back
 * key, a swipe, or by going to a screen below it.
 * On a new day, a screen that began with today's date is reset as a whole, unless it has input or was just used.
 */
export function UnsavedGuard(props: Props) {
  const [start, setStart] = useState(0);
  return <Guard key={start} {...props} onNewDay={() => setStart(start + 1)} />;
}

function Guard({ route, children, onNewDay }: Props & { onNewDay: () => void }) {
  const [holder, unsaved] = useUnsavedTracker();
  const [day] = useState(Date.now);
  const isFocused = useIsFocused();
  const isOver = () => holder.followsDay() && !holder.isHeld() && !sameDay(day, Date.now());
  const followDay = useEffectEvent(async () => {
    // Without a network, yesterday's data is better than none.
    if (isOver() && (await isConnected()) && isOver()) onNewDay();
  });
  useEffect(() => {
    // A screen below another one waits: the upper one may still change it.
    if (!isFocused) return;
    void followDay();
    const stop = [everyMinute, onBackOnline].map(notify => notify(() => void followDay()));
    return () => stop.forEach(end => end());
  }, [isFocused]);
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
