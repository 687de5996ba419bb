import type { AxiosResponse } from 'axios';

import type { AppAction } from '@/store/createReducer';
import { put } from '@/store/effects';
import type { FeatureSlice } from '@/store/featureSlice';
import { nextPage } from '@/store/nextPage';
import type { PagedList } from '@/store/pagedList';
import { sliceWorker } from '@/store/workers';

interface Bills<Query, Bill, Kho> {
  held: (state: App.State) => PagedList<Bill>;
  /** A page of bills comes with the warehouses there are. */
  ask: (query: Query & { page: number }) => Promise<AxiosResponse<{ result: Bill[]; listKho: Kho[] }>>;
  idOf: (bill: Bill) => unknown;
  keep: (read: { bills: PagedList<Bill>; listKho: Kho[] }) => AppAction;
}

/** Reads a page of the bills of a warehouse. */
export const readBills = <Query, Bill, Kho>(
  slice: FeatureSlice,
  { ask, keep, ...list }: Bills<Query, Bill, Kho>,
) =>
  sliceWorker(slice, function* ({ query, loadMore }: { query: Query; loadMore: boolean }) {
    const [bills, { listKho }] = yield* nextPage({
      ...list,
      loadMore,
      ask: page => ask({ ...query, page }),
      rowsOf: ({ result }) => result,
    });
    yield* put(keep({ bills, listKho }));
  });
