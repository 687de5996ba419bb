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
  /** What waits under the same key gives way to what is newer. */
  keyOf: (item: T) => string | number;
  /**
   * Sends one. Replies get lost after the back end has stored an item, so a second sending must do no harm. While
   * `watched`, the user waits for it.
   */
  send: (item: T, watched: boolean) => SagaGenerator<Reply>;
  /** What follows, unless the user has changed or dropped the item meanwhile. */
  sent?: (reply: Reply) => SagaGenerator<void>;
  /** Makes of it what can wait for days, such as with photos that don't lie in the phone's cache. */
  keep?: (item: T) => Promise<T>;
  /** Tidies up after one that doesn't wait any more, but for what the one in its place needs. */
  discard?: (item: T, inPlace?: T) => void;
  /** Tells that the back end has said no to one that waited, and whether it goes on waiting until it is changed. */
  refused: (item: T, message: string) => 'stays' | 'given up';
}

/** What became of a try, if that is known. The refusal is for the user who looks on. */
type End<Reply> = { reply: Reply } | { refusal: unknown } | { offline: true };

const UNREADABLE = 'Ứng dụng không gửi được mục này. Hãy mở ra, kiểm tra rồi lưu lại.';

/** How long a user waits for an answer. Then he goes on, and so does the request. */
const PATIENCE = 20_000;

/** What the user has stored and the back end doesn't have yet, kept on the phone under this name. */
export function outbox<T, Reply>(
  name: string,
  { keyOf, send, sent, keep = async item => item, discard, refused }: Options<T, Reply>,
) {
  type Key = ReturnType<typeof keyOf>;
  const held = storageItem<T[]>(name, []);
  /** Of two requests about the same the older could arrive last. */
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

  /** Sends what waits under this key by then. Who looks on hears of a refusal himself. */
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
        // Nothing else would tell the user that it is never sent.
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

    /** Sends it at once and gives the reply. Where there was none it waits, as it is given back then. */
    *post(item: T): SagaGenerator<{ reply: Reply } | { waits: T }> {
      const key = keyOf(item);
      const waits = yield* call(keep, item);
      const former = yield* call(find, key);
      yield* call(replace, key, waits);
      // Nobody waits once more for what is on its way already.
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

/** Of steps with the same key the next ones begin when the last have ended. */
export function takingTurns<Key>() {
  const last = new Map<Key, { ended: Promise<void>; since: number }>();
  return {
    /** Milliseconds; 0 where nothing is going on. */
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
