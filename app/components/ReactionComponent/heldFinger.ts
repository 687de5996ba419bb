import { useSyncExternalStore } from 'react';

let held = false;
const listeners = new Set<() => void>();

/** The finger that has opened the reactions is still down, or no longer. */
export function holdFinger(now: boolean) {
  if (held === now) return;
  held = now;
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether a list of posts has to stand still: the finger is on its way to a reaction, and would scroll it. */
export const useHeldFinger = () => useSyncExternalStore(subscribe, () => held);
