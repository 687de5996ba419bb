import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const listeners = new Set<() => void>();
let stop: (() => void) | undefined;
let minutes = 0;

function start() {
  const tick = () => {
    minutes++;
    listeners.forEach(listener => listener());
  };
  const timer = setInterval(tick, 60_000);
  // While the phone sleeps its timers stand still: in the morning it would show yesterday for up to a minute.
  const waking = AppState.addEventListener('change', state => state === 'active' && tick());
  return () => {
    clearInterval(timer);
    waking.remove();
  };
}

/**
 * Calls the listener every minute, and when the user comes back to the app: one clock for all, however many a list
 * holds. Gives what ends it.
 */
export function everyMinute(listener: () => void) {
  listeners.add(listener);
  stop ??= start();
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    stop?.();
    stop = undefined;
  };
}

/** Draws what depends on the time anew every minute. */
export const useMinuteTick = () => void useSyncExternalStore(everyMinute, () => minutes);
