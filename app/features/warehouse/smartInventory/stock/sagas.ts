import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getPackingListStock } from './actions';
import { askStock } from './requests';
import { SmartInventorySlice, updateSmartInventoryState } from './slice';

export const StockSagas: WatcherList = [
  latest(
    getPackingListStock,
    sliceWorker(SmartInventorySlice, function* ({ kho }) {
      const { data } = yield* call(askStock, kho);
      const { result: listStock, listKho } = data;
      yield* put(updateSmartInventoryState({ listStock, listKho }));
    }),
  ),
];
