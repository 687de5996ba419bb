import { useSyncExternalStore } from 'react';

import { Listeners } from '@/utils/listeners';

let held = false;
const listeners = new Listeners();

/** The finger that has opened the reactions is still down, or no longer. */
export function holdFinger(now: boolean) {
  if (held === now) return;
  held = now;
  listeners.tell();
}

/** Whether a list of posts has to stand still: the finger is on its way to a reaction, and would scroll it. */
export const useHeldFinger = () => useSyncExternalStore(listeners.subscribe, () => held);
