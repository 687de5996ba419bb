import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { AppAction } from '@/store/createReducer';

import { useMarkStale } from '../unsaved/stale';
import { useLoadOnDemand } from './useLoadOnDemand';
import { useReloadListener } from './useReloadListener';

/**
 * For what was gathered to go out as a whole: `question` reads it again whenever its screen is read again, as a colleague may
 * have sent some of it, or the user himself without an answer. Where that fails the screen says so.
 */
export function useReadAgain(question: AppAction | undefined) {
  const focused = useIsFocused();
  const ask = useLoadOnDemand(focused);
  const [isOutdated, setOutdated] = useState(false);
  const read = async () => setOutdated((await ask(question)) === false);
  const readAgain = () => void read();
  useReloadListener(readAgain, focused);
  useMarkStale(isOutdated, readAgain);
  // What was kept of an earlier visit.
  const start = useEffectEvent(readAgain);
  useEffect(() => start(), []);
}
