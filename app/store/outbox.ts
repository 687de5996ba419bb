import type { SagaGenerator } from 'typed-redux-saga';

import {
  isNetworkError,
  isPermanentError,
  isProgramError,
  isUnconfirmed,
  normalizeError,
} from '@/services/normalizeError';
import { storageItem } from '@/utils/storageItem';

import { call, delay, join, race } from './effects';
import { spawnUntilSignOut } from './watchers';

interface Options<T, Reply> {
  /** A newer item replaces the waiting one with the same key. */
  keyOf: (item: T) => string | number;
  /** Converts an item that an earlier version of the app may have stored. */
  upgrade?: (stored: T) => T;
  /**
   * Sends an item. Sending it twice must do no harm, as the back end may have saved it although the response
   * was lost. `watched`: the user is waiting for the response.
   */
  send: (item: T, watched: boolean) => SagaGenerator<Reply>;
  /** Runs after an item was sent, unless the user has changed or deleted it meanwhile. */
  sent?: (reply: Reply) => SagaGenerator<void>;
  /**
   * Returns the item in a form that can wait for days, for example with its photos copied out of the phone's
   * cache.
   */
  keep?: (item: T) => Promise<T>;
  /**
   * Cleans up after an item that no longer waits, except for what the item that replaces it (`inPlace`) still
   * needs.
   */
  discard?: (item: T, inPlace?: T) => void;
  /**
   * Tells the user that the back end has rejected a waiting item. Returns 'stays' if it waits until the user
   * changes it.
   */
  refused: (item: T, message: string) => 'stays' | 'given up';
}

/**
 * Result of an attempt, if it is known. A `refusal` is returned only while the user is waiting for the
 * response.
 */
type End<Reply> = { reply: Reply } | { refusal: unknown } | { offline: true };

const UNREADABLE = 'Ứng dụng không gửi được mục này. Hãy mở ra, kiểm tra rồi lưu lại.';

/** How long the user waits for a response, in milliseconds. Then they can go on, while the request continues. */
const PATIENCE = 20_000;

/** Queue of changes that the user has made and the back end doesn't have yet, persisted under `name`. */
export function outbox<T, Reply>(
  name: string,
  {
    keyOf,
    upgrade = item => item,
    send,
    sent,
    keep = async item => item,
    discard,
    refused,
  }: Options<T, Reply>,
) {
  type Key = ReturnType<typeof keyOf>;
  const held = storageItem<T[]>(name, [], {
    parse: text => (JSON.parse(text) as T[]).map(upgrade),
    stringify: JSON.stringify,
  });
  /** Items with the same key are sent one after the other: otherwise the older one could arrive last. */
  const turns = takingTurns<Key>();

  const find = async (key: Key) => (await held.get()).find(item => keyOf(item) === key);
  const replace = (key: Key, next?: T) =>
    held.change(items => [
      ...items.filter(item => keyOf(item) !== key),
      ...(next === undefined ? [] : [next]),
    ]);

  /** Takes items out, and gives whether there were any. */
  async function drop(isGone: (item: T) => boolean): Promise<boolean> {
    let gone: T[] = [];
    await held.change(items => {
      gone = items.filter(isGone);
      return items.filter(item => !isGone(item));
    });
    gone.forEach(item => discard?.(item));
    return gone.length > 0;
  }

  /**
   * Sends the item that now waits under this key. If the user is waiting, `post` reports a rejection instead of
   * `refused`.
   */
  const attempt = (key: Key, isWatched: () => boolean) =>
    turns.take(key, function* (): SagaGenerator<End<Reply> | undefined> {
      const item = yield* call(find, key);
      if (item === undefined) return undefined;
      const text = JSON.stringify(item);
      const isSame = (other?: T) => JSON.stringify(other) === text;
      try {
        const reply = yield* send(item, isWatched());
        if ((yield* call(drop, isSame)) && sent) yield* sent(reply);
        return { reply };
      } catch (failure) {
        if (isNetworkError(failure)) return { offline: true };
        // Otherwise the user would never learn that the item can't be sent.
        if (isProgramError(failure)) refused(item, UNREADABLE);
        if (isUnconfirmed(failure)) return undefined;
        if (isWatched()) return { refusal: failure };
        const isLost =
          isPermanentError(failure) &&
          isSame(yield* call(find, key)) &&
          refused(item, normalizeError(failure).message) === 'given up';
        if (isLost) yield* call(drop, isSame);
        return undefined;
      }
    });

  return {
    all: held.get,
    drop,

    /**
     * Sends an item at once and returns the `reply`. Without a response the item stays in the queue and is
     * returned as `waits`.
     */
    *post(item: T): SagaGenerator<{ reply: Reply } | { waits: T }> {
      const key = keyOf(item);
      const waits = yield* call(keep, item);
      const former = yield* call(find, key);
      yield* call(replace, key, waits);
      // The time that an earlier request with the same key has been running counts as waiting time.
      const patience = PATIENCE - turns.busyFor(key);
      let isWatched = patience > 0;
      const task = yield* spawnUntilSignOut(() => attempt(key, () => isWatched));
      const { end } = (yield* race({ end: join(task), late: delay(Math.max(patience, 0)) })) as {
        end?: End<Reply>;
      };
      isWatched = false;
      if (end && 'refusal' in end) {
        yield* call(replace, key, former);
        discard?.(waits, former);
        throw end.refusal;
      }
      if (former !== undefined) discard?.(former, waits);
      return end && 'reply' in end ? end : { waits };
    },

    /** Sends what waits, the oldest first; false as soon as no server answers. */
    *sendHeld(): SagaGenerator<boolean> {
      for (const key of (yield* call(held.get)).map(keyOf)) {
        if (turns.busyFor(key)) continue;
        const end = yield* attempt(key, () => false);
        if (end && 'offline' in end) return false;
      }
      return true;
    },
  };
}

/** Runs steps with the same key one after the other. */
export function takingTurns<Key>() {
  const last = new Map<Key, { ended: Promise<void>; since: number }>();
  return {
    /** How long steps with this key have been running, in milliseconds; 0 if none are. */
    busyFor(key: Key) {
      const turn = last.get(key);
      return turn ? Math.max(Date.now() - turn.since, 1) : 0;
    },
    *take<R>(key: Key, steps: () => SagaGenerator<R>): SagaGenerator<R> {
      const before = last.get(key);
      let end = () => {};
      const turn = {
        ended: new Promise<void>(resolve => (end = resolve)),
        since: before?.since ?? Date.now(),
      };
      last.set(key, turn);
      try {
        yield* call(() => before?.ended);
        turn.since = Date.now();
        return yield* steps();
      } finally {
        if (last.get(key) === turn) last.delete(key);
        end();
      }
    },
  };
}

/** Never runs the steps twice at once: if they are called during a run, they run once more after it. */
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
