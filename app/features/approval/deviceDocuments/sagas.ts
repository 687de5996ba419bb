import { call, put, select } from '@/store/effects';
import { appendPage, type PagedList } from '@/store/pagedList';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { exportBills, type GetList, transfers } from './services';
import { DeviceTransferSlice } from './slice';
import * as T from './types';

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

const getListDeviceTransfer = sliceWorker<typeof actions.getListDeviceTransfer>(
  DeviceTransferSlice,
  function* (asked) {
    const { rows: listTransfer, listChiNhanh } = yield* getPage(
      asked,
      transfers.getList,
      state => state.DeviceTransferReducer.listTransfer,
      ({ id_QuyetDinh }) => id_QuyetDinh,
    );
    yield* put(actions.deviceTransferReceivedDataSuccess({ listTransfer, listChiNhanh }));
  },
);

const getListDeviceExportBill = sliceWorker<typeof actions.getListDeviceExportBill>(
  DeviceTransferSlice,
  function* (asked) {
    const { rows: listExportBill, listChiNhanh } = yield* getPage(
      asked,
      exportBills.getList,
      state => state.DeviceTransferReducer.listExportBill,
      ({ id_PhieuXuat }) => id_PhieuXuat,
    );
    yield* put(actions.deviceTransferReceivedDataSuccess({ listExportBill, listChiNhanh }));
  },
);

const getDeviceTransferDetail = sliceWorker<typeof actions.getDeviceTransferDetail>(
  DeviceTransferSlice,
  function* ({ param }) {
    const { data } = yield* call(transfers.getDetail, param);
    const { result: transfer, listTaiSan, listPheDuyet } = data;
    yield* put(actions.deviceTransferReceivedDataSuccess({ transfer, listTaiSan, listPheDuyet }));
  },
);

const getDeviceExportBillDetail = sliceWorker<typeof actions.getDeviceExportBillDetail>(
  DeviceTransferSlice,
  function* ({ param }) {
    const { data } = yield* call(exportBills.getDetail, param);
    const { result: exportBill, listPhieuXuatChiTiet, listPheDuyet: listPheDuyetPhieuXuat } = data;
    yield* put(
      actions.deviceTransferReceivedDataSuccess({ exportBill, listPhieuXuatChiTiet, listPheDuyetPhieuXuat }),
    );
  },
);

const putDetail = <Id>(send: (param: Id) => ReturnType<typeof transfers.putDetail>) =>
  sliceWorker<actions.DecisionRequest<Id>>(DeviceTransferSlice, function* ({ param, onSuccess }) {
    const { data } = yield* call(send, param);
    answer(onSuccess, data);
  });

export const DeviceTransferSagas: WatcherList = [
  latest(T.GET_LIST_DEVICE_TRANSFER, getListDeviceTransfer),
  latest(T.GET_DEVICE_TRANSFER_DETAIL, getDeviceTransferDetail),
  first(T.PUT_DEVICE_TRANSFER_DETAIL, putDetail(transfers.putDetail)),
  latest(T.GET_LIST_DEVICE_EXPORT_BILL, getListDeviceExportBill),
  latest(T.GET_DEVICE_EXPORT_BILL_DETAIL, getDeviceExportBillDetail),
  first(T.PUT_DEVICE_EXPORT_BILL_DETAIL, putDetail(exportBills.putDetail)),
];
