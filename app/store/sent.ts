import { wordsOf } from '@/utils/words';

import { isUntold } from './asCame';
import { isCode, isRecord } from './told';

/** Whether both tell an id, and none that differs. */
const isSameRecord = (one: object, other: object) => {
  const ids = (record: object) => Object.entries(record).filter(([name, id]) => isCode(name) && id);
  const others = new Map(ids(other));
  const both = ids(one).filter(([name]) => others.has(name));
  return both.length > 0 && both.every(([name, id]) => wordsOf(others.get(name)) === wordsOf(id));
};

/**
 * A reply read anew, with what has been sent since `first` was read wherever it tells nothing of that: the one `shown` has it.
 * Lists tell which records there are; those are known by their ids.
 */
export function withSent<R>(newest: R, first: unknown, shown: R): R;
export function withSent(newest: unknown, first: unknown, shown: unknown): unknown {
  if (first === shown) return newest;
  if (Array.isArray(newest) && Array.isArray(first) && Array.isArray(shown))
    return newest.map(row => {
      const inList = (list: unknown[]) => list.find(other => isRecord(other) && isSameRecord(row, other));
      const [before, now] = [inList(first), inList(shown)];
      return isRecord(row) && before && now ? withSent(row, before, now) : row;
    });
  if (!isRecord(newest) || !isRecord(first) || !isRecord(shown)) return newest;
  const sent = Object.keys(shown)
    .filter(field => shown[field] !== first[field])
    .map(field => [
      field,
      isUntold(newest, field) ? shown[field] : withSent(newest[field], first[field], shown[field]),
    ]);
  return { ...newest, ...Object.fromEntries(sent) };
}
