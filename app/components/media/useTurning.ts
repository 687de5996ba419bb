import { useEffect } from 'react';

import { lockPortrait, unlockTurning } from '@/platform/display';

/** As long as it is on, the screen turns with the phone. The rest of the app stands upright. */
export function useTurning(on: boolean) {
  useEffect(() => {
    if (!on) return;
    unlockTurning();
    return lockPortrait;
  }, [on]);
}
