import { useSyncExternalStore } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { AppTexts } from '@/theme';
import { elapsed } from '@/utils/dates';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;
let minute = Date.now();

/** One clock for all texts, however many a list holds. */
function subscribe(listener: () => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    minute = Date.now();
    listeners.forEach(tick => tick());
  }, 60_000);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** How long something has been: "2 giờ". It keeps up by itself. */
export function TimeAgo({ time, style }: { time: string | number; style?: StyleProp<TextStyle> }) {
  useSyncExternalStore(subscribe, () => minute);
  return <Text style={[AppTexts.note, style]}>{elapsed(time)}</Text>;
}
