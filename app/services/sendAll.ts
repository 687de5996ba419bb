import { CANCEL } from 'redux-saga';

import { isNetworkError, isUnconfirmed } from './normalizeError';

export interface SentAll<T> {
  sent: T[];
  /** To be sent again. */
  failed: T[];
  /** Why the last of them failed, or the first that may be stored. */
  failure?: unknown;
}

/**
 * Sends things that go up one by one, such as photos. What is refused doesn't hold up the others; once no server
 * answers, the rest isn't tried. A worker that is ended, as by signing out, sends nothing more.
 */
export function sendAll<T>(items: T[], send: (item: T) => Promise<unknown>): Promise<SentAll<T>> {
  let ended = false;
  const run = async () => {
    const result: SentAll<T> = { sent: [], failed: [] };
    for (const [place, item] of items.entries()) {
      if (ended) break;
      try {
        await send(item);
        result.sent.push(item);
      } catch (failure) {
        if (!result.failure || !isUnconfirmed(result.failure)) result.failure = failure;
        const offline = isNetworkError(failure);
        result.failed.push(...(offline ? items.slice(place) : [item]));
        if (offline) break;
      }
    }
    return result;
  };
  return Object.assign(run(), { [CANCEL]: () => (ended = true) });
}
