import { call, put, select } from '@/store/effects';
import { appendPage, type PagedList } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { exportBills, type GetList, transfers } from './services';
import { DeviceTransferSlice } from './slice';
import type * as T from './types';

const PAGE = 30;

/** The page asked for, added to what is held of its list. */
function* getPage<Row>(
  { param, loadMore }: { param: T.DeviceFilter; loadMore: boolean },
  getList: GetList<Row>,
  heldIn: (state: App.State) => PagedList<Row>,
  idOf: (row: Row) => number,
) {
  const held = yield* select(heldIn);
  const { data } = yield* call(getList, { ...param, page: loadMore ? held.page + 1 : 1 });
  const rows = appendPage(held, data.result, loadMore, idOf, PAGE);
  return { rows, listChiNhanh: data.listChiNhanh };
}

export const DeviceTransferSagas: WatcherList = [
  latest(
    actions.getListDeviceTransfer,
    sliceWorker(DeviceTransferSlice, function* (asked) {
      const { rows: listTransfer, listChiNhanh } = yield* getPage(
        asked,
        transfers.getList,
        state => state.DeviceTransferReducer.listTransfer,
        ({ id_QuyetDinh }) => id_QuyetDinh,
      );
      yield* put(actions.deviceTransferReceivedDataSuccess({ listTransfer, listChiNhanh }));
    }),
  ),
  latest(
    actions.getDeviceTransferDetail,
    sliceWorker(DeviceTransferSlice, function* ({ param }) {
      const { data } = yield* call(transfers.getDetail, param);
      const { result: transfer, listTaiSan, listPheDuyet } = data;
      yield* put(actions.deviceTransferReceivedDataSuccess({ transfer, listTaiSan, listPheDuyet }));
    }),
  ),
  send(
    actions.putDeviceTransferDetail,
    sliceWorker(
      DeviceTransferSlice,
      handOver(({ param }) => transfers.putDetail(param)),
    ),
  ),
  latest(
    actions.getListDeviceExportBill,
    sliceWorker(DeviceTransferSlice, function* (asked) {
      const { rows: listExportBill, listChiNhanh } = yield* getPage(
        asked,
        exportBills.getList,
        state => state.DeviceTransferReducer.listExportBill,
        ({ id_PhieuXuat }) => id_PhieuXuat,
      );
      yield* put(actions.deviceTransferReceivedDataSuccess({ listExportBill, listChiNhanh }));
    }),
  ),
  latest(
    actions.getDeviceExportBillDetail,
    sliceWorker(DeviceTransferSlice, function* ({ param }) {
      const { data } = yield* call(exportBills.getDetail, param);
      const { result: exportBill, listPhieuXuatChiTiet, listPheDuyet: listPheDuyetPhieuXuat } = data;
      yield* put(
        actions.deviceTransferReceivedDataSuccess({
          exportBill,
          listPhieuXuatChiTiet,
          listPheDuyetPhieuXuat,
        }),
      );
    }),
  ),
  send(
    actions.putDeviceExportBillDetail,
    sliceWorker(
      DeviceTransferSlice,
      handOver(({ param }) => exportBills.putDetail(param)),
    ),
  ),
];
