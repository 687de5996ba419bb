import { changedFields, pick } from '@/utils/merge';
import { wordsOf } from '@/utils/words';

import { AppStore, foundAgain, slicesWithEntries } from './AppStore';
import type { NamedSlice } from './createReducer';
import { userNow } from './userNow';
import { type Entry, keepWhileAway, tellOfGonePhotos } from './whileAway';

const keyOf = ({ stateName }: NamedSlice) => wordsOf([userNow(), stateName]);

/** Found on the phone, and not given back as long as nobody has signed in. */
let waiting: Entry[] = [];

function giveBack() {
  if (!waiting.length || !userNow()) return;
  const found = new Map(waiting);
  waiting = [];
  for (const slice of slicesWithEntries()) {
    const fields = found.get(keyOf(slice));
    if (!fields) continue;
    tellOfGonePhotos(fields);
    AppStore.dispatch(foundAgain(slice, fields));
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
  const change = keepWhileAway('fields.1', held, entries => {
    waiting = entries;
    giveBack();
  });
  AppStore.subscribe(() => {
    giveBack();
    change();
  });
}
