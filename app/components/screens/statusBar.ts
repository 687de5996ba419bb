import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useSyncExternalStore } from 'react';

import { Listeners } from '@/utils/listeners';

/** Colour of the clock and battery icons: light over a dark bar. */
type Look = 'light' | 'dark';

/** Looks that the visible bars ask for, the newest at the end. */
let bars: { look: Look }[] = [];
const listeners = new Listeners();

function change(next: typeof bars) {
  bars = next;
  listeners.tell();
}

/** Sets the look of the phone's status bar while the screen is in front; the default is dark icons. */
export function useStatusBar(look: Look) {
  const focused = useIsFocused();
  useLayoutEffect(() => {
    if (!focused) return;
    const bar = { look };
    change([...bars, bar]);
    return () => change(bars.filter(other => other !== bar));
  }, [focused, look]);
}

/** Look that the bar in front asks for: a layer's bar counts, not that of the screen below. */
export const useStatusBarStyle = () =>
  useSyncExternalStore(listeners.subscribe, () => bars.at(-1)?.look ?? 'dark');
