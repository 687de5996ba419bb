import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getInventoryVisualReport, inventoryReportGetDataSuccess } from './actions';
import { getReport } from './services';
import { InventoryReportSlice } from './slice';

export const InventoryReportSagas: WatcherList = [
  latest(
    getInventoryVisualReport,
    sliceWorker(InventoryReportSlice, function* ({ param }) {
      const { data } = yield* call(getReport, param);
      const { listChiNhanh, listBaoCao, stockTime, listViTri, duBaoKho } = data;
      yield* put(inventoryReportGetDataSuccess({ listChiNhanh, listBaoCao, stockTime, listViTri, duBaoKho }));
    }),
  ),
];
