import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { SmartInventorySlice } from './slice';

export const StockSagas: WatcherList = [
  latest(
    actions.getInfomationReport,
    sliceWorker(SmartInventorySlice, function* ({ param }) {
      const { data } = yield* call(services.getOverview, param);
      const { stockTime, listViTriSuDung, listKho, duBaoKho } = data;
      yield* put(
        actions.smartInventoryReceivedDataSuccess({ stockTime, listViTriSuDung, listKho, duBaoKho }),
      );
    }),
  ),
  latest(
    actions.getPackingListStock,
    sliceWorker(SmartInventorySlice, function* ({ param }) {
      const { data } = yield* call(services.getStock, param);
      yield* put(
        actions.smartInventoryReceivedDataSuccess({ listStock: data.result, listKho: data.listKho }),
      );
    }),
  ),
];
