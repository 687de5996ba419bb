import { AppGlobals } from '@/notices/AppGlobals';
import { changedFields, pick } from '@/utils/merge';
import { toComparable } from '@/utils/toComparable';

import { AppStore, resetSlice, restoreSlice, slicesWithEntries } from './AppStore';
import type { NamedSlice } from './createReducer';
import {
  type Entry,
  NOT_RESTORED,
  ownerOf,
  persistAcrossRestarts,
  tellOfGonePhotos,
} from './persistAcrossRestarts';
import { signedInUser, userNow } from './userNow';

const keyOf = ({ stateName }: NamedSlice) => toComparable([userNow(), stateName]);

/** Input that was found on the phone, or left when a sign-in had expired: it is restored once its owner has signed in. */
let waiting: Entry[] = [];
/** Input that the slices held when it was last persisted. */
let own: Entry[] = [];
/** User whose waiting input was restored last. */
let restoredFor: string | undefined;

/** Slices with input that was restored from an earlier run of the app. */
const restored = new Set<NamedSlice>();

/**
 * Called when a screen that shows these slices has crashed. Resets those with restored input, as that may be
 * the cause.
 */
export function dropRestored(shown: readonly NamedSlice[]) {
  for (const slice of shown.filter(one => restored.delete(one))) {
    AppStore.dispatch(resetSlice(slice));
    AppGlobals.showToast({ type: 'info', text1: NOT_RESTORED });
  }
}

function giveBack() {
  // Input is restored only after the sign-in, when the features' slices are loaded.
  const user = signedInUser();
  if (!waiting.length || !user || user === restoredFor) return;
  restoredFor = user;
  const found = new Map(waiting);
  waiting = waiting.filter(([key]) => ownerOf(key) !== user);
  for (const slice of slicesWithEntries()) {
    const fields = found.get(keyOf(slice));
    if (!fields) continue;
    tellOfGonePhotos(fields);
    AppStore.dispatch(restoreSlice(slice, fields));
    restored.add(slice);
  }
}

function held(): Entry[] {
  if (!userNow()) return waiting;
  const state = AppStore.getState() as unknown as Record<string, object>;
  own = slicesWithEntries().flatMap((slice): Entry[] => {
    const entered = slice.entered!(state[slice.stateName]);
    const begun = pick(slice.initial, Object.keys(entered));
    return changedFields(entered, begun).length ? [[keyOf(slice), entered]] : [];
  });
  return [...waiting, ...own];
}

/** Persists what slices declare as `entered`, such as half-written messages, and restores it at the next start. */
export function watchFields() {
  const change = persistAcrossRestarts('fields.1', held, entries => {
    waiting = entries;
    giveBack();
  });
  let [user, signedIn] = [userNow(), signedInUser()];
  AppStore.subscribe(() => {
    if (user !== userNow()) {
      if (!signedIn) waiting = [...waiting, ...own];
      own = [];
      restoredFor = undefined;
    }
    [user, signedIn] = [userNow(), signedInUser()];
    giveBack();
    change();
  });
}
