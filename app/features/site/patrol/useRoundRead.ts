import { useEffect, useEffectEvent } from 'react';

import { useLoad } from '@/components/hooks/useLoad';
import { onBackOnline } from '@/platform/network';
import type { AppAction } from '@/store/createReducer';

/** Out of reach of the network the phone's own copy shows; once the guard is back, the round is read anew. */
export function useRoundRead(asked: AppAction) {
  const reading = useLoad(asked);
  const reload = useEffectEvent(() => reading.reload());
  useEffect(() => onBackOnline(() => reload()), []);
  return reading;
}
