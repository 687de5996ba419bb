import { asList, type MaybeList } from '@/utils/common';

import type { AppAction } from './createReducer';

/** Rows the back end gives page by page. */
export interface PagedRows<T> {
  results: T[];
  /** The last page held, from 1. */
  page: number;
  /** Whether there may be more pages. */
  next: boolean;
  /** How many rows the back end puts on a page. */
  pageSize?: number;
  /** The first page hasn't come yet: the rows are those the user has added meanwhile. */
  awaited?: boolean;
}

/** A paged list in a slice. */
export interface PagedList<T> extends PagedRows<T> {
  /**
   * The request that the rows belong to, from `requestKeyOf`; empty until they are loaded. They aren't shown
   * for any other request. Keep it when you change rows: `{ ...list, results }`.
   */
  requestKey: string;
}

/**
 * Identifies what a list was requested for, by the action that loads its first page. `JSON.stringify` skips
 * callbacks.
 */
export const requestKeyOf = (firstPage: AppAction): string => JSON.stringify(firstPage);

type IdOf<T> = (row: T) => unknown;

const idField = (row: any): unknown => row.id;

/** Rows without an id are never the same: mixing them up would lose some. */
const sameId = (a: unknown, b: unknown) => a != null && a === b;

export const emptyPage = <T>(): PagedList<T> => ({ results: [], page: 1, next: true, requestKey: '' });

/** A list that is loaded all at once: it has no further pages. */
export const wholeList = <T>(results: T[]): PagedRows<T> => ({ results, page: 1, next: false });

/**
 * Adds a page to the list; page 1 replaces it. The server's pages shift when rows are added or approved
 * meanwhile, so a later page can contain rows that the list already has.
 */
export function appendPage<T>(
  held: PagedRows<T>,
  page: MaybeList<T>,
  loadMore: boolean,
  idOf: IdOf<T> = idField,
): PagedRows<T> {
  const rows = asList(page);
  const next = rows.length > 0;
  if (!loadMore) return { results: [...rows], page: 1, next, pageSize: rows.length };
  const ids = new Set(held.results.map(idOf));
  const added = rows.filter(row => idOf(row) == null || !ids.has(idOf(row)));
  return {
    results: added.length ? [...held.results, ...added] : held.results,
    page: rows.length ? held.page + 1 : held.page,
    next,
    pageSize: held.pageSize,
  };
}

/**
 * Replaces the first page and keeps the later rows. These begin after the last row that the old first page
 * shares with the new one. If the rows in between are unknown, only the new page stays.
 */
export function withFirstPage<T>(
  held: PagedRows<T>,
  page: MaybeList<T>,
  idOf: IdOf<T> = idField,
): PagedRows<T> {
  const rows = asList(page);
  const ids = new Set(rows.map(idOf));
  const isOnPage = (row: T) => idOf(row) != null && ids.has(idOf(row));
  const { pageSize = 0 } = held;
  const shared = held.results.slice(0, pageSize).findLastIndex(isOnPage);
  if (held.page === 1 || shared < 0 || rows.length < pageSize) return appendPage(held, rows, false, idOf);
  // Rows that the new page has skipped were removed, or moved: only their own page tells.
  const end = held.results.findIndex(row => sameId(idOf(row), idOf(rows.at(-1)!)));
  if (held.results.slice(shared + 1, Math.max(end, 0)).some(row => !isOnPage(row)))
    return appendPage(held, rows, false, idOf);
  const rest = held.results.slice(shared + 1).filter(row => !isOnPage(row));
  const results = [...rows, ...rest];
  // With fewer rows than before, later ones have moved up into the last loaded page: it will be loaded again.
  return { ...held, results, page: results.length < held.results.length ? held.page - 1 : held.page };
}

/**
 * Repeats on a new page what the user has added, changed and removed while it was in flight, as the response
 * doesn't have that yet. `asked` is the list when the request was sent, `now` the current one.
 */
export function withChangedRows<T>(
  page: PagedRows<T>,
  asked: PagedRows<T>,
  now: PagedRows<T>,
  idOf: IdOf<T> = idField,
): PagedRows<T> {
  if (asked.results === now.results) return page;
  const keyOf = (row: T) => idOf(row) ?? row;
  const byKey = ({ results }: PagedRows<T>) => new Map(results.map(row => [keyOf(row), row]));
  const [told, before, held] = [page, asked, now].map(byKey);
  const isNew = (row: T) => !before.has(keyOf(row)) && !told.has(keyOf(row));
  const kept = page.results
    .filter(row => held.has(keyOf(row)) || !before.has(keyOf(row)))
    .map(row => {
      const changed = held.get(keyOf(row));
      return changed && changed !== before.get(keyOf(row)) ? changed : row;
    });
  return { ...page, results: [...now.results.filter(isNew), ...kept] };
}

export const removeById = <T>(rows: readonly T[], id: unknown, idOf: IdOf<T> = idField): T[] =>
  rows.filter(row => !sameId(idOf(row), id));

/**
 * Removes a row. In the back end the later rows then move up, so pages that are no longer complete will be
 * loaded again.
 */
export function withoutRow<L extends PagedRows<any>>(
  held: L,
  id: unknown,
  idOf: IdOf<L['results'][number]> = idField,
): L {
  const results = removeById(held.results, id, idOf);
  const page = Math.min(held.page, Math.floor(results.length / (held.pageSize || 1)));
  return results.length < held.results.length ? { ...held, results, page } : held;
}

export const replaceById = <T>(rows: readonly T[], row: T, idOf: IdOf<T> = idField): T[] =>
  rows.map(other => (sameId(idOf(other), idOf(row)) ? row : other));

/** Puts a new row on top, or brings up one that is held already. */
export const putFirst = <T>(rows: readonly T[], row: T, idOf: IdOf<T> = idField): T[] => [
  row,
  ...removeById(rows, idOf(row), idOf),
];
