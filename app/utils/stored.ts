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
export function stored<T>(key: string, fallback: T, { parse, stringify }: Form<T> = JSON) {
  return {
    get: async (): Promise<T> => {
      try {
        await queue;
        const text = await AsyncStorage.getItem(key);
        return text === null ? fallback : (parse(text) ?? fallback);
      } catch {
        return fallback;
      }
    },
    set: (value: T) => inOrder(() => AsyncStorage.setItem(key, stringify(value))),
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
