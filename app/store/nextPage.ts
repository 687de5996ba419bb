import type { AxiosResponse } from 'axios';
import type { SagaGenerator } from 'typed-redux-saga';

import type { Told } from '@/utils/common';

import type { AppAction } from './createReducer';
import { call, getContext, select } from './effects';
import { appendPage, type PagedRows, withChangedRows, withFirstPage } from './pagedList';

interface Page<T, R> {
  /** Where the slice has the list. */
  held: (state: App.State) => PagedRows<T>;
  /** The next page, not the first one anew. */
  loadMore: boolean;
  ask: (page: number) => Promise<AxiosResponse<R>>;
  rowsOf: (reply: R) => Told<T>;
  idOf?: (row: T) => unknown;
}

/**
 * Asks for a page and joins it to the list as it is by then: `const [rows, reply] = yield* nextPage({ … })`. What the list
 * `answers` is added by who puts it into a slice.
 */
export function* nextPage<T, R>({
  held,
  loadMore,
  ask,
  rowsOf,
  idOf,
}: Page<T, R>): SagaGenerator<[PagedRows<T>, R]> {
  const action: AppAction | undefined = yield* getContext('action');
  const asked = yield* select(held);
  const { data } = yield* call(ask, loadMore ? asked.page + 1 : 1);
  const now = yield* select(held);
  const page = rowsOf(data);
  const joined =
    action?.keepsRest && !loadMore ? withFirstPage(now, page, idOf) : appendPage(now, page, loadMore, idOf);
  return [withChangedRows(joined, asked, now, idOf), data];
}
