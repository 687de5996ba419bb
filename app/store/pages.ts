import type { AxiosResponse } from 'axios';

import type { MaybeList } from '@/utils/common';

import type { ActionCreator } from './actions';
import { put } from './effects';
import type { FeatureSlice, SliceStatus } from './featureSlice';
import { fetchPage } from './fetchPage';
import { type PagedList, requestKeyOf } from './pagedList';
import { registerWorker } from './watchers';
import { sliceWorker } from './workers';

/** The fields of a slice that hold paged lists. */
type ListOf<S> = { [F in keyof S]: S[F] extends PagedList<any> ? F : never }[keyof S];
type RowOf<L> = L extends PagedList<infer T> ? T : never;

interface PageAsked<Q> {
  query: Q;
  loadMore: boolean;
}

interface AskingPages<Q, R> extends ActionCreator<[query: Q, loadMore: boolean], PageAsked<Q>> {
  /** Type of the response; it never has a value. */
  readonly answers?: R;
}

interface Pages<S, T, Q, R> {
  /** Asks for a page, the first one being 1. */
  ask: (query: Q, page: number) => Promise<AxiosResponse<R>>;
  rowsOf: (reply: R) => MaybeList<T>;
  /** Identifies a row, if its `id` doesn't: a page can contain rows that the list already has. */
  idOf?: (row: T) => unknown;
  /** Other fields of the slice that a response fills, such as the branches to choose from. */
  keeps?: (reply: R) => Partial<S>;
  /** All rows come with the first page. */
  isWhole?: boolean;
}

/**
 * Declares the paged lists of a feature. Each page that is loaded is added to the list in the given field of
 * the slice, here `listTruck`:
 *
 *   const pages = pagesOf(TruckSlice);
 *   export const getTrucks = pages('GET_TRUCKS', 'listTruck', {
 *     ask: (query: TruckQuery, page) =>
 *       responseAs({ result: [truck] }, request(Endpoints.TRUCKS, 'get', { ...query, page })),
 *     rowsOf: ({ result }) => result,
 *   });
 *
 * `PagedListScreen` and `usePagedList` take the result, such as `getTrucks`, as their `ask`.
 */
export const pagesOf =
  <S extends object>(slice: FeatureSlice<any, S>) =>
  <F extends ListOf<S>, Q, R>(
    name: string,
    /** The field of the slice that holds the list. A function where different queries fill different fields. */
    field: F | ((query: Q) => F),
    { ask, rowsOf, idOf, keeps, isWhole }: Pages<S, RowOf<S[F]>, Q, R>,
  ): AskingPages<Q, R> => {
    const type = `${slice.stateName} ${name}`;
    const create = (query: Q, loadMore: boolean) => ({ type, payload: { query, loadMore } });
    const fieldOf = (query: Q) => (typeof field === 'function' ? field(query) : field);
    const worker = sliceWorker<PageAsked<Q>>(slice, function* ({ query, loadMore }) {
      const place = fieldOf(query);
      const [rows, reply] = yield* fetchPage({
        held: state => (state as any)[slice.stateName][place] as PagedList<RowOf<S[F]>>,
        loadMore,
        ask: page => ask(query, page),
        rowsOf,
        idOf,
      });
      const answers = requestKeyOf(create(query, false));
      const list: PagedList<RowOf<S[F]>> = { ...rows, ...(isWhole && { next: false }), requestKey: answers };
      yield* put(slice.update({ ...keeps?.(reply), [place]: list } as Partial<S & SliceStatus>));
    });
    registerWorker({ type, worker, mode: 'latest', keyOf: ({ query }: PageAsked<Q>) => fieldOf(query) });
    return Object.assign(create, { type });
  };
