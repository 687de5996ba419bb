import AsyncStorage from '@react-native-async-storage/async-storage';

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
  const write = (value: T) => AsyncStorage.setItem(key, stringify(value));
  return {
    get: async (): Promise<T> => {
      try {
        await queue;
        return valueOf(await AsyncStorage.getItem(key));
      } catch {
        return fallback;
      }
    },
    set: (value: T) => inOrder(() => write(value)),
    /** Makes the new value from the one held then: of two changes at a time none is lost. */
    change: (next: (held: T) => T) =>
      inOrder(async () => write(next(valueOf(await AsyncStorage.getItem(key))))),
    clear: () => inOrder(() => AsyncStorage.removeItem(key)),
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
