/*
 * Builds the worker that reads one page of bills and stores it. `nextPage` works out the page and
 * joins its rows with those already held, using `held`, `idOf` and `pageSize`.
 */
import type { AxiosResponse } from 'axios';

import type { AppAction } from '@/store/createReducer';
import { put } from '@/store/effects';
import type { FeatureSlice } from '@/store/featureSlice';
import { nextPage } from '@/store/nextPage';
import { sliceWorker } from '@/store/workers';

import type { BillPage, BillQuery, HeldBills } from './types';

interface Bills<Bill> {
  held: (state: App.State) => HeldBills<Bill>['bills'];
  ask: (query: BillQuery & { page: number }) => Promise<AxiosResponse<BillPage<Bill>>>;
  idOf: (bill: Bill) => unknown;
  pageSize: number;
  keep: (read: HeldBills<Bill>) => AppAction;
}

/** Reads a page of the bills of a warehouse. */
export const readBills = <Bill>(slice: FeatureSlice, { ask, keep, ...list }: Bills<Bill>) =>
  sliceWorker(slice, function* ({ query, loadMore }: { query: BillQuery; loadMore: boolean }) {
    // The second element is the reply itself, from which the warehouses are taken, so they are
    // stored anew with each page read.
    const [bills, { listKho }] = yield* nextPage({
      ...list,
      loadMore,
      ask: page => ask({ ...query, page }),
      rowsOf: ({ result }) => result,
    });
    yield* put(keep({ bills, listKho }));
  });
