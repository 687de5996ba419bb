import { inTime, TIMEOUT } from '@/services/timeouts';

/**
 * What the user picks, until the app has it. A phone's picker closes before: an iPhone may fetch a photo from the cloud first,
 * and makes videos smaller.
 */
const making = new Set<Promise<unknown>>();

export function beingMade<T>(picked: Promise<T>): Promise<T> {
  making.add(picked);
  const end = () => making.delete(picked);
  picked.then(end, end);
  return picked;
}

/**
 * None where there is nothing to wait for; else resolves when all are in the hands of who asked for them, or once a picker has
 * taken so long that it won't end any more.
 */
export const photosToCome = (): Promise<void> | undefined => {
  if (!making.size) return undefined;
  return inTime(Promise.allSettled(making), TIMEOUT)
    .catch(() => making.clear())
    .then(() => new Promise<void>(resolve => setTimeout(resolve)))
    .then(photosToCome);
};
