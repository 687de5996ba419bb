import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';

import { AppGlobals } from '@/notices/AppGlobals';
import { tellFullPhone } from '@/notices/fullPhone';
import { isFileGone, lastingUri, presentUri } from '@/platform/keptFiles';
import { fromPlain, toPlain } from '@/services/response/rawValues';
import dayjs from '@/utils/dates';

/** Unsaved input under a key that names its user and record. */
export type Entry = [key: string, entered: object];

/** Returns the user that a key of unsaved input names, with or without the storage's prefix; undefined for other keys. */
export const ownerOf = (key = '') => /^(\S+ )?\["([^"]*)",/.exec(key)?.[2];

export const NOT_RESTORED = 'Không mở lại được nội dung bạn nhập lần trước, vui lòng nhập lại';

/** Drafts that have lost photos since they were written. */
const incomplete = new WeakSet<object>();

/** Tells the user that photos are gone, as a phone empties its cache, and returns whether they are. */
export function tellOfGonePhotos(found: object): boolean {
  const areGone = incomplete.has(found);
  if (areGone)
    AppGlobals.showToast({
      type: 'info',
      text1: 'Ảnh đã chọn lần trước không còn trên máy, vui lòng chọn lại',
    });
  return areGone;
}

const isGone = (value: unknown) => value instanceof Object && 'uri' in value && isFileGone(String(value.uri));

/** Marks a date, which JSON turns into a text. */
const DAY = 'a day';

/** What JSON would lose is written in its own way: dates, raw values of responses, and files, which updates move. */
const stringify = (entry: Entry) =>
  JSON.stringify(entry, function (this: Record<string, unknown>, field, value: unknown) {
    if (dayjs.isDayjs(this[field])) return { [DAY]: value };
    return typeof value === 'string' ? lastingUri(value) : toPlain(value);
  });

function parse(text: string): Entry {
  let isComplete = true;
  const isThere = (value: unknown) => {
    if (isGone(value)) isComplete = false;
    return !isGone(value);
  };
  const entry: Entry = JSON.parse(text, function (this: unknown, _, value) {
    if (typeof value === 'string') return presentUri(value);
    if (Array.isArray(value)) return value.filter(isThere);
    // Missing photos in a list are dropped when the list itself is visited.
    if (!Array.isArray(this) && !isThere(value)) return undefined;
    return value instanceof Object && DAY in value ? dayjs(value[DAY]) : fromPlain(value);
  });
  if (!isComplete) incomplete.add(entry[1]);
  return entry;
}

/** How long typing can go on before it is written, in milliseconds. */
const PAUSE = 1000;

const writers = new Set<() => Promise<void>>();
/** Writes all unsaved input at once, as before a request goes out or the app restarts. */
export const keepAll = () => Promise.all([...writers].map(write => write()));

/** Where earlier versions kept drafts while the app was in the background. */
const FORMER = ['unsaved_forms', 'unsaved_fields'];

/**
 * Keeps unsaved input on the phone, each entry under a storage key of its own, which begins with `name`. `held` returns what
 * is there now, `found` takes what an earlier run of the app has left. Call the returned function after each change: it costs
 * next to nothing, as writing waits for a second.
 */
export function persistAcrossRestarts(name: string, held: () => Entry[], found: (entries: Entry[]) => void) {
  /** What is on the phone, by storage key. */
  let written = new Map<string, string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function read() {
    await AsyncStorage.multiRemove(FORMER);
    const keys = (await AsyncStorage.getAllKeys()).filter(key => key.startsWith(`${name} `)).sort();
    const entries: Entry[] = [];
    for (const key of keys) {
      // An unreadable entry stays on the phone and doesn't keep the others from being restored.
      try {
        const text = (await AsyncStorage.getItem(key))!;
        entries.push(parse(text));
        written.set(key, text);
      } catch (failure) {
        console.error(failure);
      }
    }
    found(entries);
  }

  async function writeChanges() {
    const now = new Map<string, string>();
    for (const entry of held()) {
      let copy = 0;
      while (now.has(`${name} ${entry[0]} ${copy}`)) copy++;
      now.set(`${name} ${entry[0]} ${copy}`, stringify(entry));
    }
    const changed = [...now].filter(([key, text]) => written.get(key) !== text);
    const gone = [...written.keys()].filter(key => !now.has(key));
    try {
      if (changed.length) await AsyncStorage.multiSet(changed);
    } catch (failure) {
      tellFullPhone();
      throw failure;
    }
    if (gone.length) await AsyncStorage.multiRemove(gone);
    written = now;
  }

  // Nothing is written before all was read.
  let queue = read().catch(console.error);
  function write() {
    clearTimeout(timer);
    timer = undefined;
    // What a full phone refuses is tried again with the next change.
    queue = queue.then(writeChanges).catch(console.error);
    return queue;
  }
  writers.add(write);
  AppState.addEventListener('change', write);
  return () => {
    // Timers don't run in the background.
    if (AppState.currentState === 'background') void write();
    else timer ??= setTimeout(write, PAUSE);
  };
}
