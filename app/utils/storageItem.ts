import AsyncStorage from '@react-native-async-storage/async-storage';

import { tellFullPhone } from '@/notices/fullPhone';

/** Values that a full phone couldn't store, by storage key: they are kept until the app is closed. */
const unwritten = new Map<string, string>();

async function writeText(key: string, text: string) {
  try {
    await AsyncStorage.setItem(key, text);
    unwritten.delete(key);
  } catch {
    unwritten.set(key, text);
    tellFullPhone();
  }
}

const readText = async (key: string) => unwritten.get(key) ?? AsyncStorage.getItem(key);

/** Called on signing out, so that the next user doesn't get these values. */
export const forgetUnwritten = () => unwritten.clear();

let queue: Promise<unknown> = Promise.resolve();

/** Writes run one after another, so that the last one asked for is the one that stays. */
function inOrder(write: () => Promise<void>): Promise<void> {
  const done = queue.then(write);
  queue = done.catch(() => {});
  return done;
}

interface Form<T> {
  parse: (text: string) => T | null | undefined;
  stringify: (value: T) => string;
}

/**
 * One entry of the phone's key-value store, as JSON unless it has a form of its own. What can't be read counts as
 * nothing stored.
 */
export function storageItem<T>(key: string, fallback: T, { parse, stringify }: Form<T> = JSON) {
  const valueOf = (text: string | null): T => {
    try {
      return text === null ? fallback : (parse(text) ?? fallback);
    } catch {
      return fallback;
    }
  };
  const write = (value: T) => writeText(key, stringify(value));
  return {
    get: async (): Promise<T> => {
      try {
        await queue;
        return valueOf(await readText(key));
      } catch {
        return fallback;
      }
    },
    set: (value: T) => inOrder(() => write(value)),
    /** Makes the new value from the one held then: of two changes at a time none is lost. */
    change: (next: (held: T) => T) => inOrder(async () => write(next(valueOf(await readText(key))))),
    clear: () =>
      inOrder(() => {
        unwritten.delete(key);
        return AsyncStorage.removeItem(key);
      }),
  };
}

/** Whether something read back has the fields that its readers need: several areas write some of the entries. */
export function isLike<T>(held: unknown, model: T): held is T {
  if (model == null) return true;
  if (typeof held !== typeof model || held === null) return false;
  return (
    typeof model !== 'object' ||
    Object.entries(model).every(([field, value]) => isLike((held as Record<string, unknown>)[field], value))
  );
}
