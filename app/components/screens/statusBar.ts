import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useSyncExternalStore } from 'react';

import { Listeners } from '@/utils/listeners';

/** Of clock and battery: light over a dark bar. */
type Look = 'light' | 'dark';

/** What the bars in view ask for, the one drawn last behind the others. */
let bars: { look: Look }[] = [];
const listeners = new Listeners();

function change(next: typeof bars) {
  bars = next;
  listeners.tell();
}

/** For whatever colours the phone's status bar: dark signs are the rule. */
export function useStatusBar(look: Look) {
  const focused = useIsFocused();
  useLayoutEffect(() => {
    if (!focused) return;
    const bar = { look };
    change([...bars, bar]);
    return () => change(bars.filter(other => other !== bar));
  }, [focused, look]);
}

/** As the bar in front asks: a layer's comes before that of the screen below. */
export const useStatusBarStyle = () =>
  useSyncExternalStore(listeners.subscribe, () => bars.at(-1)?.look ?? 'dark');
