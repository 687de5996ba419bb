import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import { loadPermission } from '../hub/sagas';
import { HomeApprovalSlice } from '../hub/slice';
import * as actions from './actions';
import * as services from './services';
import { BillApprovalSlice, billKey } from './slice';
import * as T from './types';

const PAGE = 20;

const getListBillStart = sliceWorker<typeof actions.getListBillStart>(
  HomeApprovalSlice,
  function* ({ param, loadMore }) {
    const held = yield* select(state => state.HomeApprovalReducer.listBill);
    const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
    const listBill = appendPage(held, data.result, loadMore, bill => bill.id, PAGE);
    yield* put(actions.getDataOnSuccess({ listBill }));
  },
);

const getBill = (type: T.BillType) =>
  sliceWorker<typeof actions.getBillDetailPXVTStart>(
    BillApprovalSlice,
    function* ({ param: { idPhieuXuat } }) {
      const { data } = yield* call(services.getBill, type, idPhieuXuat);
      const { result: detailBill, pheDuyet = null } = data;
      yield* put(actions.getBillDetailSuccess({ key: billKey(type, idPhieuXuat), detailBill, pheDuyet }));
      // Opened from a push message, before the hub has asked for them.
      const { permission } = yield* select(state => state.HomeApprovalReducer);
      if (!permission.length) yield* loadPermission();
    },
  );

const putBill = (type: T.BillType) =>
  sliceWorker<typeof actions.putBillDetailPXVTStart>(BillApprovalSlice, function* ({ param, onSuccess }) {
    const { data } = yield* call(services.putBill, type, param);
    answer(onSuccess, data);
  });

export const BillSagas: WatcherList = [
  latest(T.GET_LIST_BILL_START, getListBillStart),
  latest(T.GET_BILL_DETAIL_PXVT_START, getBill('PXVT')),
  first(T.PUT_BILL_DETAIL_PXVT_START, putBill('PXVT')),
  latest(T.GET_BILL_DETAIL_PXTP_START, getBill('PXTP')),
  first(T.PUT_BILL_DETAIL_PXTP_START, putBill('PXTP')),
];
