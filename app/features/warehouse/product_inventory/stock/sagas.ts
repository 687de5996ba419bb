/*
 * Answers a request for the stock: calls the service with the filter, then puts the branches and
 * the stock rows into the slice.
 */
import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getDataProductStock, productStockGetDataSuccess } from './actions';
import { getStock } from './services';
import { ProductStockSlice } from './slice';

export const ProductStockSagas: WatcherList = [
  latest(
    getDataProductStock,
    sliceWorker(ProductStockSlice, function* ({ param }) {
      const { data } = yield* call(getStock, param);
      // Picks the two lists by name, so other fields of the reply don't reach the store.
      const { listChiNhanh, listStock } = data;
      yield* put(productStockGetDataSuccess({ listChiNhanh, listStock }));
    }),
  ),
];
