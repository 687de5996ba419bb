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

/** A list of them, as a slice holds it for a screen. */
export interface PagedList<T> extends PagedRows<T> {
  /**
   * The question that its rows answer, as `requestKeyOf` has it: they show under no other one. Empty until they have come.
   * Who changes rows, `{ ...list, results }`, leaves it as it is.
   */
  requestKey: string;
}

/** What a list was asked for, told by the action that asks for its first page. Callbacks aren't written. */
export const requestKeyOf = (firstPage: AppAction): string => JSON.stringify(firstPage);

type IdOf<T> = (row: T) => unknown;

const idField = (row: any): unknown => row.id;

/** Rows without an id are never the same: mixing them up would lose some. */
const sameId = (a: unknown, b: unknown) => a != null && a === b;

export const emptyPage = <T>(): PagedList<T> => ({ results: [], page: 1, next: true, requestKey: '' });

/** Rows that come in one piece. */
export const wholeList = <T>(results: T[]): PagedRows<T> => ({ results, page: 1, next: false });

/**
 * What is held once a page has arrived. Page 1 replaces everything. The server's pages shift when rows are
 * added or approved meanwhile, so a later page can bring rows that are held already.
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
 * The first page as it is by now, before what stood behind it: that begins after the last row which the former first page
 * shares with it. Where they share none, what lies between isn't known, and the page stands alone.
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
  const rest = held.results.slice(shared + 1).filter(row => !isOnPage(row));
  const results = [...rows, ...rest];
  // With fewer rows those after them have moved up to the last page held.
  return { ...held, results, page: results.length < held.results.length ? held.page - 1 : held.page };
}

/**
 * A list that a page has joined, with what the user has added, changed and removed while that was on its way: the back
 * end had answered before. `asked` is the list as it was then.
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

/** `appendPage` for lists the user changes while a page is on its way: `asked` is the list as it was before, `now` as it is. */
export const joinPage = <T>(
  asked: PagedRows<T>,
  now: PagedRows<T>,
  page: MaybeList<T>,
  loadMore: boolean,
  idOf: IdOf<T> = idField,
): PagedRows<T> => withChangedRows(appendPage(now, page, loadMore, idOf), asked, now, idOf);

export const removeById = <T>(rows: readonly T[], id: unknown, idOf: IdOf<T> = idField): T[] =>
  rows.filter(row => !sameId(idOf(row), id));

/**
 * Once the back end has one row less, those after it move up on its pages: the pages no longer held whole will be asked
 * for again.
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

/** Rows that have come since stand on top, the others as they are by now. */
export const withNewest = <T extends { id: unknown }>(rows: readonly T[], newest: readonly T[]): T[] => [
  ...newest.filter(({ id }) => !rows.some(row => row.id === id)),
  ...rows.map(row => newest.find(({ id }) => id === row.id) ?? row),
];

/** Puts a new row on top, or brings up one that is held already. */
export const putFirst = <T>(rows: readonly T[], row: T, idOf: IdOf<T> = idField): T[] => [
  row,
  ...removeById(rows, idOf(row), idOf),
];
