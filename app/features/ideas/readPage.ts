import type { AxiosResponse } from 'axios';

import type { AppAction } from '@/store/createReducer';
import { put } from '@/store/effects';
import type { FeatureSlice } from '@/store/featureSlice';
import { nextPage } from '@/store/nextPage';
import type { PagedList } from '@/store/pagedList';
import { sliceWorker } from '@/store/workers';

interface Options<Q, T> {
  slice: Pick<FeatureSlice, 'signals'>;
  /** Where the list stands that answers the query, and the action that puts another in its place. */
  held: (state: App.State, query: Q) => PagedList<T>;
  write: (list: PagedList<T>, query: Q) => AppAction;
  ask: (query: Q, iPage: number) => Promise<AxiosResponse<{ results: T[] }>>;
  idOf: (row: T) => unknown;
}

export interface PageAsked<Q> {
  query: Q;
  loadMore: boolean;
}

export const pageOf = <Q>(query: Q, loadMore: boolean): PageAsked<Q> => ({ query, loadMore });

/** The worker of a list of ideas, registrations or exchanges, which a slice holds. */
export const readPage = <Q, T>({ slice, held, write, ask, idOf }: Options<Q, T>) =>
  sliceWorker<PageAsked<Q>>(slice, function* ({ query, loadMore }) {
    const [list] = yield* nextPage({
      held: state => held(state, query),
      loadMore,
      ask: iPage => ask(query, iPage),
      rowsOf: ({ results }) => results,
      idOf,
    });
    yield* put(write(list, query));
  });
