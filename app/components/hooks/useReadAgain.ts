import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { AppAction } from '@/store/createReducer';

import { useMarkStale } from '../unsaved/stale';
import { useLoadOnDemand } from './useLoadOnDemand';
import { useReloadListener } from './useReloadListener';

/**
 * For a list that the user collects and sends as a whole: reloads it with `question` whenever the screen
 * reloads, as a colleague may have sent some of its entries, or the user may have done so without getting a
 * response. If that fails, the screen is marked as stale.
 */
export function useReadAgain(question: AppAction | undefined) {
  const focused = useIsFocused();
  const ask = useLoadOnDemand(focused);
  const [isOutdated, setOutdated] = useState(false);
  const read = async () => setOutdated((await ask(question)) === false);
  const readAgain = () => void read();
  useReloadListener(readAgain, focused);
  useMarkStale(isOutdated, readAgain);
  // Also reloads at the start, as the list may be from an earlier visit.
  const start = useEffectEvent(readAgain);
  useEffect(() => start(), []);
}
