import { useEffect } from 'react';
import { AppState } from 'react-native';

import { isConnected, onBackOnline } from '@/platform/network';
import { NEW_DAY } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { reloadAfter, reloadShown } from '@/store/shown';
import { sameDay } from '@/utils/dates';

import { everyMinute } from './useMinuteTick';

/**
 * Milliseconds in the background from which the user counts as away: the camera and file pickers also put the
 * app there for a moment.
 */
const AWAY = 30_000;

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
      reloading = setTimeout(reload);
    };
    /**
     * How long the user was away, if they came back without a network: the reload then follows once there is
     * one.
     */
    let missed = 0;
    const catchUp = async (away: number) => {
      missed = (await isConnected()) ? 0 : away;
      if (!missed) reloadAfter(away);
    };
    const stopListening = onBackOnline(() => {
      if (missed) void catchUp(missed);
    });
    const listener = AppState.addEventListener('change', state => {
      if (state === 'background') left = Date.now();
      if (state !== 'active') return;
      const away = Date.now() - left;
      if (away > AWAY) soon(sameDay(left, Date.now()) ? () => void catchUp(away) : reloadShown);
      left = Infinity;
    });
    const endClock = everyMinute(() => {
      if (sameDay(day, Date.now())) return;
      day = Date.now();
      dispatch({ type: NEW_DAY });
      soon(reloadShown);
    });
    return () => {
      clearTimeout(reloading);
      stopListening();
      listener.remove();
      endClock();
    };
  }, []);
}
