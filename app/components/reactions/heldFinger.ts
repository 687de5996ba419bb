import { useSyncExternalStore } from 'react';

import { Listeners } from '@/utils/listeners';

let held = false;
const listeners = new Listeners();

/** Says whether the finger that has opened the reactions is still down. */
export function holdFinger(now: boolean) {
  if (held === now) return;
  held = now;
  listeners.tell();
}

/** Whether a list of posts must not scroll, as the finger is still choosing a reaction. */
export const useHeldFinger = () => useSyncExternalStore(listeners.subscribe, () => held);
