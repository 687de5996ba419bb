import { useEffect, useEffectEvent } from 'react';

import { useLoad } from '@/components/hooks/useLoad';
import { onBackOnline } from '@/platform/network';
import type { AppAction } from '@/store/createReducer';

/** Loads the round, and reloads it once the phone is back online. Until then the persisted copy is shown. */
export function useRoundRead(asked: AppAction) {
  const reading = useLoad(asked);
  const reload = useEffectEvent(() => reading.reload());
  useEffect(() => onBackOnline(() => reload()), []);
  return reading;
}
