import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { PXDSlice } from './slice';
import * as T from './types';

const PAGE = 30;

const getListPXD_ExportBill = sliceWorker<typeof actions.getListPXD_ExportBillStart>(
  PXDSlice,
  function* ({ param, loadMore }) {
    const held = yield* select(state => state.PXD_ExportBillReducer.listPhieuXuat);
    const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
    yield* put(
      actions.PXD_ExportBillReceivedDataSuccess({
        listPhieuXuat: appendPage(held, data.result, loadMore, bill => bill.id_PhieuXuat, PAGE),
        listChiNhanh: data.listChiNhanh,
      }),
    );
  },
);

const getPXD_ExportBillDetail = sliceWorker<typeof actions.getPXD_ExportBillDetail>(
  PXDSlice,
  function* ({ param }) {
    const { data } = yield* call(services.getDetail, param);
    const { result: phieuXuat, listChiTiet, listPheDuyet } = data;
    const { id_PhieuXuat } = param;
    yield* put(
      actions.PXD_ExportBillReceivedDataSuccess({ id_PhieuXuat, phieuXuat, listChiTiet, listPheDuyet }),
    );
  },
);

const putPXD_ExportBillDetail = sliceWorker<typeof actions.putPXD_ExportBillDetail>(
  PXDSlice,
  function* ({ param, onSuccess }) {
    const { data } = yield* call(services.putDetail, param);
    answer(onSuccess, data);
  },
);

export const PXDSagas: WatcherList = [
  latest(T.GET_LIST_PXD_EXPORT_BILL_START, getListPXD_ExportBill),
  latest(T.GET_PXD_EXPORT_BILL_DETAIL, getPXD_ExportBillDetail),
  first(T.PUT_PXD_EXPORT_BILL_DETAIL, putPXD_ExportBillDetail),
];
