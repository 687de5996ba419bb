import { useEffect } from 'react';
import { AppState } from 'react-native';

import { isConnected, onBackOnline } from '@/platform/network';
import { NEW_DAY } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { reloadAfter, reloadShown } from '@/store/shown';
import { sameDay } from '@/utils/dates';

import { everyMinute } from './useMinuteTick';

/** The phone's camera and its pickers take the user away for a moment, too. */
const AWAY = 30_000;

/** Reads anew what is shown: when the user comes back to the app, for what colleagues have done, and at midnight. */
export function useReturn() {
  useEffect(() => {
    let left = Infinity;
    let day = Date.now();
    let reloading: ReturnType<typeof setTimeout> | undefined;
    // By then the screens ask about the new day.
    const soon = (reload: () => void) => {
      clearTimeout(reloading);
      reloading = setTimeout(reload);
    };
    /** For how long the user was away when he came back without a network. */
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
