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
 * Calls the listener every minute, and when the user comes back to the app. All listeners share one timer.
 * Returns a function that stops the calls.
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

/** Re-renders the component every minute, for content that depends on the time. */
export const useMinuteTick = () => void useSyncExternalStore(everyMinute, () => minutes);
