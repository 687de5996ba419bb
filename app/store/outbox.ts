import type { SagaGenerator } from 'typed-redux-saga';

import { isOffline, isRefusal, isUnclear, normalizeError } from '@/services/normalizeError';
import { stored } from '@/utils/stored';

import { call } from './effects';

interface Options<T, Reply> {
  /** What waits under the same key gives way to what is newer. */
  keyOf: (item: T) => string | number;
  /**
   * Sends one and does what follows its success. Replies get lost after the back end has stored an item, so a
   * second sending must do no harm. While `watched`, the user waits for it.
   */
  send: (item: T, watched: boolean) => SagaGenerator<Reply>;
  /** Makes of it what can wait for days, such as with photos that don't lie in the phone's cache. */
  keep?: (item: T) => Promise<T>;
  /** Tidies up after one that has waited and doesn't any more. */
  discard?: (item: T) => void;
  /** Tells that the back end has said no to one that waited, and whether it goes on waiting until it is changed. */
  refused: (item: T, message: string) => 'stays' | 'given up';
}

/** What the user has stored and the back end doesn't have yet, kept on the phone under this name. */
export function outbox<T, Reply>(
  name: string,
  { keyOf, send, keep = async item => item, discard, refused }: Options<T, Reply>,
) {
  type Key = ReturnType<typeof keyOf>;
  const held = stored<T[]>(name, []);
  const onTheWay = new Map<Key, Promise<void>>();

  const without = (items: T[], key: Key) => items.filter(item => keyOf(item) !== key);
  async function drop(key: Key) {
    let gone: T[] = [];
    await held.change(items => {
      gone = items.filter(item => keyOf(item) === key);
      return without(items, key);
    });
    if (discard) gone.forEach(discard);
  }

  /** Nothing else is sent under this key meanwhile: of two requests the older could arrive last. */
  function* alone<R>(key: Key, steps: () => SagaGenerator<R>): SagaGenerator<R> {
    let end = () => {};
    onTheWay.set(key, new Promise(resolve => (end = resolve)));
    try {
      return yield* steps();
    } finally {
      onTheWay.delete(key);
      end();
    }
  }

  return {
    all: held.get,
    drop,
    /** Waits while something is sent under this key: whoever changes it has to know what became of it. */
    settled: async (key: Key) => onTheWay.get(key),

    /** Sends it at once and gives the reply. Where there was none it waits, as it is given back then. */
    post: (item: T) =>
      alone(keyOf(item), function* (): SagaGenerator<{ reply: Reply } | { waits: T }> {
        const key = keyOf(item);
        try {
          const reply = yield* send(item, true);
          yield* call(drop, key);
          return { reply };
        } catch (failure) {
          if (!isOffline(failure) && !isUnclear(failure)) throw failure;
          const waits = yield* call(keep, item);
          yield* call(held.change, (items: T[]) => [...without(items, key), waits]);
          return { waits };
        }
      }),

    /** Sends what waits, the oldest first; false as soon as no server answers. */
    *sendHeld(): SagaGenerator<boolean> {
      for (const key of (yield* call(held.get)).map(keyOf)) {
        if (onTheWay.has(key)) continue;
        const answered = yield* alone(key, function* () {
          // It may have been changed or dropped since the list was read.
          const item = (yield* call(held.get)).find(other => keyOf(other) === key);
          if (item === undefined) return true;
          try {
            yield* send(item, false);
            yield* call(drop, key);
          } catch (failure) {
            if (isOffline(failure)) return false;
            const isLost =
              isRefusal(failure) && refused(item, normalizeError(failure).message) === 'given up';
            if (isLost) yield* call(drop, key);
          }
          return true;
        });
        if (!answered) return false;
      }
      return true;
    },
  };
}

/** Never two runs at a time: asked for during one, the steps run once more after it. */
export function oneAtATime(steps: () => SagaGenerator<unknown>) {
  let running = false;
  let asked = false;
  return function* (): SagaGenerator<void> {
    asked = true;
    if (running) return;
    running = true;
    try {
      while (asked) {
        asked = false;
        yield* steps();
      }
    } finally {
      running = false;
    }
  };
}
