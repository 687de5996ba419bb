import { useLayoutEffect } from 'react';

import { resetSlice } from '@/store/AppStore';
import type { NamedSlice } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { sameDay } from '@/utils/dates';

import { useFollowDay } from '../unsaved/unsavedTracker';

/** Time of the last reset of each slice, by its `stateName`. */
const begun = new Map<string, number>();

/** Resets a slice whose filter starts with today's date when its screen is opened on another day. */
export function useDailySlice({ stateName }: NamedSlice) {
  useFollowDay();
  useLayoutEffect(() => {
    const before = begun.get(stateName);
    if (before !== undefined && sameDay(before, Date.now())) return;
    begun.set(stateName, Date.now());
    dispatch(resetSlice({ stateName }));
  }, [stateName]);
}
