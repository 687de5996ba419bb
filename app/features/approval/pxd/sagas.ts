import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { PXDSlice } from './slice';

const PAGE = 30;

export const PXDSagas: WatcherList = [
  latest(
    actions.getListPXD_ExportBillStart,
    sliceWorker(PXDSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.PXD_ExportBillReducer.listPhieuXuat);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.PXD_ExportBillReceivedDataSuccess({
          listPhieuXuat: appendPage(held, data.result, loadMore, bill => bill.id_PhieuXuat, PAGE),
          listChiNhanh: data.listChiNhanh,
        }),
      );
    }),
  ),
  latest(
    actions.getPXD_ExportBillDetail,
    sliceWorker(PXDSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { result: phieuXuat, listChiTiet, listPheDuyet } = data;
      const { id_PhieuXuat } = param;
      yield* put(
        actions.PXD_ExportBillReceivedDataSuccess({ id_PhieuXuat, phieuXuat, listChiTiet, listPheDuyet }),
      );
    }),
  ),
  send(
    actions.putPXD_ExportBillDetail,
    sliceWorker(
      PXDSlice,
      handOver(({ param }) => services.putDetail(param)),
    ),
  ),
];
