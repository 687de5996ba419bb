import type { AxiosResponse } from 'axios';
import type { SagaGenerator } from 'typed-redux-saga';

import type { Told } from '@/utils/common';

import { call, select } from './effects';
import { joinPage, type PagedRows } from './pagedList';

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
  const asked = yield* select(held);
  const { data } = yield* call(ask, loadMore ? asked.page + 1 : 1);
  const now = yield* select(held);
  return [joinPage(asked, now, rowsOf(data), loadMore, idOf), data];
}
