import { useLayoutEffect } from 'react';

import { resetSlice } from '@/store/AppStore';
import type { NamedSlice } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { sameDay } from '@/utils/dates';

import { useFollowDay } from '../unsaved/unsavedTracker';

/** When the slices began that hold a period around today. */
const begun = new Map<string, number>();

/** For the screen of a slice whose filter begins with today: opened on another day, the slice starts anew with it. */
export function useDailySlice({ stateName }: NamedSlice) {
  useFollowDay();
  useLayoutEffect(() => {
    const before = begun.get(stateName);
    if (before !== undefined && sameDay(before, Date.now())) return;
    begun.set(stateName, Date.now());
    dispatch(resetSlice({ stateName }));
  }, [stateName]);
}
