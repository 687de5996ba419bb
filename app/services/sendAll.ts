import { CANCEL } from 'redux-saga';

import { isNetworkError, isUnconfirmed } from './normalizeError';

export interface SentAll<T> {
  sent: T[];
  /** To be sent again. */
  failed: T[];
  /** The last error, or the first one after which an item may have been saved all the same. */
  failure?: unknown;
}

/**
 * Sends items one by one, such as photos. If one is rejected the others are still sent, but not once the server
 * can't be reached. If the worker is cancelled, as on signing out, nothing more is sent.
 */
export function sendAll<T>(items: T[], send: (item: T) => Promise<unknown>): Promise<SentAll<T>> {
  let ended = false;
  const run = async () => {
    const result: SentAll<T> = { sent: [], failed: [] };
    for (const [index, item] of items.entries()) {
      if (ended) break;
      try {
        await send(item);
        result.sent.push(item);
      } catch (failure) {
        if (!result.failure || !isUnconfirmed(result.failure)) result.failure = failure;
        const offline = isNetworkError(failure);
        result.failed.push(...(offline ? items.slice(index) : [item]));
        if (offline) break;
      }
    }
    return result;
  };
  return Object.assign(run(), { [CANCEL]: () => (ended = true) });
}
