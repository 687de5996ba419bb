import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askBills } from './requests';
import { PXDSlice } from './slice';

export const PXDSagas: WatcherList = [
  latest(
    actions.getListPXD_ExportBillStart,
    sliceWorker(PXDSlice, function* ({ param, loadMore }) {
      const [listPhieuXuat, { listChiNhanh }] = yield* nextPage({
        held: state => state.PXD_ExportBillReducer.listPhieuXuat,
        loadMore,
        ask: page => askBills({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: bill => bill.id_PhieuXuat,
      });
      yield* put(PXDSlice.actions.updatePXDState({ listPhieuXuat, listChiNhanh }));
    }),
  ),
];
