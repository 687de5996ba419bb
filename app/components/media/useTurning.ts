import { useEffect } from 'react';

import { lockPortrait, unlockTurning } from '@/platform/display';

import { useInFront } from '../layers/openLayers';

/** As long as it is on, the screen turns with the phone. The rest of the app stands upright. */
export function useTurning(on: boolean) {
  // What is open stays open while a notification brings another screen to the front.
  const turns = useInFront() && on;
  useEffect(() => {
    if (!turns) return;
    unlockTurning();
    return lockPortrait;
  }, [turns]);
}
