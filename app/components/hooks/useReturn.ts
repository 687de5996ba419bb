import { useEffect } from 'react';
import { AppState } from 'react-native';

import { isConnected, onBackOnline } from '@/platform/network';
import { reloadAfter, reloadShown } from '@/store/shown';
import { isErrorUnread } from '@/store/workers';
import { sameDay } from '@/utils/dates';

import { everyMinute } from './useMinuteTick';

/**
 * Milliseconds in the background from which the user counts as away: the camera and file pickers also put the
 * app there for a moment.
 */
const AWAY = 30_000;

/** Covers the screen, so that nobody works with yesterday's data, unless that would remove an error unread. */
const reloadForNewDay = () => (isErrorUnread() ? reloadAfter(Infinity) : reloadShown());

/**
 * Reloads the visible data at midnight, and when the user comes back to the app, as colleagues may have changed
 * it.
 */
export function useReturn() {
  useEffect(() => {
    let left = Infinity;
    let day = Date.now();
    let reloading: ReturnType<typeof setTimeout> | undefined;
    // Delayed until the screens have re-rendered, so that they request the new day's data.
    const soon = (reload: () => void) => {
      clearTimeout(reloading);
      reloading = setTimeout(() => void catchUp(reload));
    };
    /** The reload that is due without a network: it follows once there is one. */
    let missed: (() => void) | undefined;
    const catchUp = async (reload: () => void) => {
      missed = (await isConnected()) ? undefined : reload;
      if (!missed) reload();
    };
    const stopListening = onBackOnline(() => {
      if (missed) soon(missed);
    });
    const listener = AppState.addEventListener('change', state => {
      if (state === 'background') left = Date.now();
      if (state !== 'active') return;
      const away = Date.now() - left;
      if (away > AWAY) soon(sameDay(left, Date.now()) ? () => reloadAfter(away) : reloadForNewDay);
      left = Infinity;
    });
    const endClock = everyMinute(() => {
      if (sameDay(day, Date.now())) return;
      day = Date.now();
      soon(reloadForNewDay);
    });
    return () => {
      clearTimeout(reloading);
      stopListening();
      listener.remove();
      endClock();
    };
  }, []);
}
