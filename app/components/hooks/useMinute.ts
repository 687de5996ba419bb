import { useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;
let minutes = 0;

/** Calls the listener every minute: one clock for all, however many a list holds. Gives what ends it. */
export function everyMinute(listener: () => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    minutes++;
    listeners.forEach(tick => tick());
  }, 60_000);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** Draws what depends on the time anew every minute. */
export const useMinute = () => void useSyncExternalStore(everyMinute, () => minutes);
