import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getDataProductStock } from './actions';
import { askStock } from './requests';
import { ProductStockSlice } from './slice';

export const ProductStockSagas: WatcherList = [
  latest(
    getDataProductStock,
    sliceWorker(ProductStockSlice, function* ({ query }) {
      const { data } = yield* call(askStock, query);
      const { listChiNhanh, listStock } = data;
      yield* put(ProductStockSlice.actions.updateProductStockState({ listChiNhanh, listStock }));
    }),
  ),
];
