import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import { loadPermission } from '../hub/sagas';
import { HomeApprovalSlice } from '../hub/slice';
import * as actions from './actions';
import * as services from './services';
import { BillApprovalSlice, billKey } from './slice';
import type * as T from './types';

const PAGE = 20;

const getBill = (type: T.BillType) =>
  sliceWorker(BillApprovalSlice, function* ({ param: { idPhieuXuat } }: { param: actions.BillId }) {
    const { data } = yield* call(services.getBill, type, idPhieuXuat);
    const { result: detailBill, pheDuyet = null } = data;
    yield* put(actions.getBillDetailSuccess({ key: billKey(type, idPhieuXuat), detailBill, pheDuyet }));
    // Opened from a push message, before the hub has asked for them.
    const { permission } = yield* select(state => state.HomeApprovalReducer);
    if (!permission.length) yield* loadPermission();
  });

export const BillSagas: WatcherList = [
  latest(
    actions.getListBillStart,
    sliceWorker(HomeApprovalSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.HomeApprovalReducer.listBill);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      const listBill = appendPage(held, data.result, loadMore, bill => bill.id, PAGE);
      yield* put(actions.getDataOnSuccess({ listBill }));
    }),
  ),
  latest(actions.getBillDetailPXVTStart, getBill('PXVT')),
  send(
    actions.putBillDetailPXVTStart,
    sliceWorker(
      BillApprovalSlice,
      handOver(({ param }) => services.putBill('PXVT', param)),
    ),
  ),
  latest(actions.getBillDetailPXTPStart, getBill('PXTP')),
  send(
    actions.putBillDetailPXTPStart,
    sliceWorker(
      BillApprovalSlice,
      handOver(({ param }) => services.putBill('PXTP', param)),
    ),
  ),
];
