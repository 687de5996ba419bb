import type { AxiosResponse } from 'axios';
import type { SagaGenerator } from 'typed-redux-saga';

import type { MaybeList } from '@/utils/common';

import type { AppAction } from './createReducer';
import { call, getContext, select } from './effects';
import { appendPage, type PagedRows, withChangedRows, withFirstPage } from './pagedList';

interface Page<T, R> {
  /** Selects the list from the state. */
  held: (state: App.State) => PagedRows<T>;
  /** True for the next page, false to load the first one again. */
  loadMore: boolean;
  ask: (page: number) => Promise<AxiosResponse<R>>;
  rowsOf: (reply: R) => MaybeList<T>;
  idOf?: (row: T) => unknown;
}

/**
 * Adds a page to the list. The first page replaces all rows, unless the user has returned to the list
 * (`keepsRest`).
 */
export function* mergePage<T>(
  held: PagedRows<T>,
  page: MaybeList<T>,
  loadMore: boolean,
  idOf?: (row: T) => unknown,
): SagaGenerator<PagedRows<T>> {
  const action: AppAction | undefined = yield* getContext('action');
  const keepsRest = action?.keepsRest && !loadMore;
  return keepsRest ? withFirstPage(held, page, idOf) : appendPage(held, page, loadMore, idOf);
}

/**
 * Loads a page and merges it into the list, which may have changed meanwhile: `const [rows, response] = yield*
 * fetchPage({ … })`. For a `PagedList` the caller adds the `requestKey`.
 */
export function* fetchPage<T, R>({
  held,
  loadMore,
  ask,
  rowsOf,
  idOf,
}: Page<T, R>): SagaGenerator<[PagedRows<T>, R]> {
  const asked = yield* select(held);
  const { data } = yield* call(ask, loadMore ? asked.page + 1 : 1);
  const now = yield* select(held);
  const merged = yield* mergePage(now, rowsOf(data), loadMore, idOf);
  return [withChangedRows(merged, asked, now, idOf), data];
}
