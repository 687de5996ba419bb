import { useEffect } from 'react';
import { AppState } from 'react-native';

import { NEW_DAY } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { sameDay } from '@/utils/dates';

import { everyMinute } from './useMinute';

/** The phone's camera and its pickers take the user away for a moment, too. */
const AWAY = 30_000;

/** Reads anew what is shown: when the user comes back to the app, for what colleagues have done, and at midnight. */
export function useReturn() {
  useEffect(() => {
    let left = Infinity;
    let day = Date.now();
    let reloading: ReturnType<typeof setTimeout> | undefined;
    // By then the screens ask about the new day.
    const reload = () => {
      clearTimeout(reloading);
      reloading = setTimeout(reloadShown);
    };
    const listener = AppState.addEventListener('change', state => {
      if (state === 'background') left = Date.now();
      if (state !== 'active') return;
      if (Date.now() - left > AWAY) reload();
      left = Infinity;
    });
    const endClock = everyMinute(() => {
      if (sameDay(day, Date.now())) return;
      day = Date.now();
      dispatch({ type: NEW_DAY });
      reload();
    });
    return () => {
      listener.remove();
      endClock();
    };
  }, []);
}
