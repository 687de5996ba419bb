import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListStockReportInventoryAttachment } from './actions';
import { askStock } from './requests';
import { StockReportSlice } from './slice';

export const StockReportSagas: WatcherList = [
  latest(
    getListStockReportInventoryAttachment,
    sliceWorker(StockReportSlice, function* ({ kho }) {
      const { data } = yield* call(askStock, kho);
      const { listStock, listKho } = data;
      yield* put(StockReportSlice.update({ listStock, listKho }));
    }),
  ),
];
