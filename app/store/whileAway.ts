import { AppState } from 'react-native';

import { AppGlobals } from '@/notices/AppGlobals';
import { isFileGone, lastingUri, presentUri } from '@/platform/keptFiles';
import dayjs from '@/utils/dates';
import { stored } from '@/utils/stored';

import { AppStore } from './AppStore';

/** What was entered; the key says by which user, and where. */
export type Entry = [key: string, entered: object];

/** What was found again without some of its photos. */
const incomplete = new WeakSet<object>();

/** Tells the user where photos are gone, as a phone empties its cache, and gives whether they are. */
export function tellOfGonePhotos(found: object): boolean {
  const areGone = incomplete.has(found);
  if (areGone)
    AppGlobals.showToast({ type: 'info', text1: 'Ảnh đã nhập trước đó không còn trên máy, hãy thêm lại' });
  return areGone;
}

const isGone = (held: unknown) => held instanceof Object && 'uri' in held && isFileGone(String(held.uri));

/** JSON turns dates into texts: marked by this field, they become dates again. */
const DAY = 'a day';

function readAgain(entry: Entry): Entry {
  let isComplete = true;
  const stays = (held: unknown) => {
    if (isGone(held)) isComplete = false;
    return !isGone(held);
  };
  const found: Entry = JSON.parse(JSON.stringify(entry), function (this: unknown, _, held) {
    if (typeof held === 'string') return presentUri(held);
    if (Array.isArray(held)) return held.filter(stays);
    // What stands in a list is taken out of it in one go.
    if (!Array.isArray(this) && !stays(held)) return undefined;
    return held instanceof Object && DAY in held ? dayjs(held[DAY]) : held;
  });
  if (!isComplete) incomplete.add(found[1]);
  return found;
}

const written = {
  stringify: (entries: Entry[]) =>
    JSON.stringify(entries, function (this: Record<string, unknown>, field, held: unknown) {
      if (dayjs.isDayjs(this[field])) return { [DAY]: held };
      return typeof held === 'string' ? lastingUri(held) : held;
    }),
  parse: (text: string) =>
    (JSON.parse(text) as Entry[])
      // Earlier versions kept the password of guards.
      .filter(([key]) => !key.includes('SmartGuardLogin'))
      .map(readAgain),
};

const keepers = new Set<() => Promise<unknown>>();
/** Before the app starts anew of its own accord, as with a newer script bundle: what was entered is there afterwards. */
export const keepAll = () => Promise.all([...keepers].map(keep => keep()));

/**
 * Phones close apps that lie behind another, such as their own camera: what is `held` then waits on the phone, and is `found`
 * at the next start. What the back end takes while the app lies there doesn't come back: the function returned is called where
 * something has changed that isn't in the store.
 */
export function keepWhileAway(name: string, held: () => Entry[], found: (entries: Entry[]) => void) {
  const onPhone = stored<Entry[]>(name, [], written);
  keepers.add(() => onPhone.set(held()));
  const isAway = () => AppState.currentState === 'background';
  const write = () => {
    const entries = isAway() ? held() : [];
    void (entries.length ? onPhone.set(entries) : onPhone.clear());
  };
  void onPhone.get().then(entries => {
    found(entries);
    write();
  });
  AppState.addEventListener('change', write);
  const change = () => {
    if (isAway()) write();
  };
  AppStore.subscribe(change);
  return change;
}
