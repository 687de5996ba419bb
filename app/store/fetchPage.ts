import type { AxiosResponse } from 'axios';
import type { SagaGenerator } from 'typed-redux-saga';

import type { MaybeList } from '@/utils/common';

import type { AppAction } from './createReducer';
import { call, getContext, select } from './effects';
import { appendPage, type PagedRows, withChangedRows, withFirstPage } from './pagedList';

interface Page<T, R> {
  /** Where the slice has the list. */
  held: (state: App.State) => PagedRows<T>;
  /** The next page, not the first one anew. */
  loadMore: boolean;
  ask: (page: number) => Promise<AxiosResponse<R>>;
  rowsOf: (reply: R) => MaybeList<T>;
  idOf?: (row: T) => unknown;
}

/** Adds a page to the rows held. The first one takes their place, unless the user has come back to them. */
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
 * Asks for a page and joins it to the list as it is by then: `const [rows, reply] = yield* nextPage({ … })`. What the list
 * `answers` is added by who puts it into a slice.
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
