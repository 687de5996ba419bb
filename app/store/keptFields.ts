import { AppGlobals } from '@/notices/AppGlobals';
import { changedFields, pick } from '@/utils/merge';
import { toComparable } from '@/utils/toComparable';

import { AppStore, resetSlice, restoreSlice, slicesWithEntries } from './AppStore';
import type { NamedSlice } from './createReducer';
import { type Entry, NOT_RESTORED, persistAcrossRestarts, tellOfGonePhotos } from './persistAcrossRestarts';
import { userNow } from './userNow';

const keyOf = ({ stateName }: NamedSlice) => toComparable([userNow(), stateName]);

/** Found on the phone, and not given back as long as nobody has signed in. */
let waiting: Entry[] = [];

/** Slices that hold what an earlier run of the app has left on the phone. */
const restored = new Set<NamedSlice>();

/** A screen that shows some of these slices has failed, maybe over what was restored in them: they start anew. */
export function dropRestored(shown: readonly NamedSlice[]) {
  for (const slice of shown.filter(one => restored.delete(one))) {
    AppStore.dispatch(resetSlice(slice));
    AppGlobals.showToast({ type: 'info', text1: NOT_RESTORED });
  }
}

function giveBack() {
  if (!waiting.length || !userNow()) return;
  const found = new Map(waiting);
  waiting = [];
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
  return slicesWithEntries().flatMap(slice => {
    const entered = slice.entered!(state[slice.stateName]);
    const begun = pick(slice.initial, Object.keys(entered));
    return changedFields(entered, begun).length ? [[keyOf(slice), entered]] : [];
  });
}

/** What slices say was `entered`, such as half-written messages, is there again after the phone has closed the app. */
export function watchFields() {
  const change = persistAcrossRestarts('fields.1', held, entries => {
    waiting = entries;
    giveBack();
  });
  AppStore.subscribe(() => {
    giveBack();
    change();
  });
}
