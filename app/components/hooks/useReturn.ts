import { useEffect } from 'react';
import { AppState } from 'react-native';

import { reloadShown } from '@/store/shown';

/** The phone's camera and its pickers take the user away for a moment, too. */
const AWAY = 30_000;

/** Who comes back to the app sees what colleagues have done meanwhile. */
export function useReturn() {
  useEffect(() => {
    let left = Infinity;
    const listener = AppState.addEventListener('change', state => {
      if (state === 'background') left = Date.now();
      if (state !== 'active') return;
      if (Date.now() - left > AWAY) reloadShown();
      left = Infinity;
    });
    return () => listener.remove();
  }, []);
}
