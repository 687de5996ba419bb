import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askExportBills, askTransfers } from './requests';
import { DeviceTransferSlice } from './slice';

const { updateDeviceTransferState } = DeviceTransferSlice.actions;

export const DeviceTransferSagas: WatcherList = [
  latest(
    actions.getListDeviceTransfer,
    sliceWorker(DeviceTransferSlice, function* ({ param, loadMore }) {
      const [listTransfer, { listChiNhanh }] = yield* nextPage({
        held: state => state.DeviceTransferReducer.listTransfer,
        loadMore,
        ask: page => askTransfers({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: transfer => transfer.id_QuyetDinh,
      });
      yield* put(updateDeviceTransferState({ listTransfer, listChiNhanh }));
    }),
  ),
  latest(
    actions.getListDeviceExportBill,
    sliceWorker(DeviceTransferSlice, function* ({ param, loadMore }) {
      const [listExportBill, { listChiNhanh }] = yield* nextPage({
        held: state => state.DeviceTransferReducer.listExportBill,
        loadMore,
        ask: page => askExportBills({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: bill => bill.id_PhieuXuat,
      });
      yield* put(updateDeviceTransferState({ listExportBill, listChiNhanh }));
    }),
  ),
];
