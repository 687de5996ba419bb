import { toComparable } from '@/utils/toComparable';

import { asStored, cameEmpty, isOmitted } from './rawValues';
import { isCode, isRecord } from './responseAs';

type Row = Record<string, unknown>;

/** Rows by their key; undefined for a key that several rows share, as these can't be told apart. */
function rowsBy(keyOf: (row: Row) => string, rows: readonly Row[]) {
  const found = new Map<string, Row | undefined>();
  for (const row of rows) found.set(keyOf(row), found.has(keyOf(row)) ? undefined : row);
  return found;
}

/**
 * Keeps local updates in a list. The newest list decides which records there are; the ids that all of them have
 * identify them.
 */
function rowsWithSent(newest: unknown[], first: unknown[], shown: unknown[]) {
  const [told, before, now] = [newest, first, shown].map(rows => rows.filter(isRecord));
  const ids = Object.keys(told[0] ?? {}).filter(
    name => isCode(name) && [...told, ...before].every(row => row[name]),
  );
  if (!ids.length) return newest;
  const keyOf = (row: Row) => toComparable(ids.map(id => row[id]));
  const [rows, rowsBefore, rowsNow] = [told, before, now].map(held => rowsBy(keyOf, held));
  return newest.map(row => {
    const key = isRecord(row) && keyOf(row);
    return key && rows.get(key) ? keepLocalUpdates(row, rowsBefore.get(key), rowsNow.get(key)) : row;
  });
}

/**
 * Returns a reloaded response with the updates that were sent since `first` was loaded: where the response
 * omits an updated field, the value in `shown` stays. An empty response means that there is no data any more.
 */
export function keepLocalUpdates<R>(newest: R, first: unknown, shown: R): R;
export function keepLocalUpdates(newest: unknown, first: unknown, shown: unknown): unknown {
  if (first === shown) return newest;
  if (Array.isArray(newest) && Array.isArray(first) && Array.isArray(shown))
    return rowsWithSent(newest, first, shown);
  if (!isRecord(newest) || !isRecord(first) || !isRecord(shown) || cameEmpty(newest)) return newest;
  const sent = Object.keys(shown)
    .filter(field => shown[field] !== first[field])
    .map(field => [
      field,
      isOmitted(newest, field) ? shown[field] : keepLocalUpdates(newest[field], first[field], shown[field]),
    ]);
  return asStored({ ...newest, ...Object.fromEntries(sent) });
}
