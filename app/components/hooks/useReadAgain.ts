import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { AppAction } from '@/store/createReducer';

import { useMarkStale } from '../unsaved/stale';
import { useLoadOnDemand } from './useLoadOnDemand';
import { useReloadListener } from './useReloadListener';

/**
 * Reloads data with `question` whenever the screen reloads, while the user sees the data. If that fails, the screen is
 * marked as stale. `blocks`: see `useMarkStale`. Returns a function that reloads at once.
 */
export function useReload(question: AppAction | undefined, isShown: boolean, blocks = false) {
  const ask = useLoadOnDemand(isShown);
  const [isOutdated, setOutdated] = useState(false);
  const read = async ({ inBackground = false } = {}) =>
    setOutdated((await ask(question && { ...question, inBackground })) === false);
  const readAgain = (how?: { inBackground: boolean }) => void read(how);
  useReloadListener(readAgain, isShown);
  useMarkStale(isOutdated && isShown, readAgain, { blocks });
  return readAgain;
}

/**
 * For a list that the user collects and sends as a whole: reloads it like `useReload`, as a colleague may have sent
 * some of its entries, or the user may have done so without getting a response.
 */
export function useReadAgain(question: AppAction | undefined) {
  const readAgain = useReload(question, useIsFocused(), true);
  // Also reloads at the start, as the list may be from an earlier visit.
  const start = useEffectEvent(readAgain);
  useEffect(() => start(), []);
}
