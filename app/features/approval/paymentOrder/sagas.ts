import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { PaymentOrderSlice } from './slice';

const PAGE = 50;

export const PaymentOrderSagas: WatcherList = [
  latest(
    actions.getListPaymentOrder,
    sliceWorker(PaymentOrderSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.PaymentOrderReducer.listDeNghi);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      const listDeNghi = appendPage(
        held,
        data.listDeNghi,
        loadMore,
        ({ id_DeNghiThanhToan }) => id_DeNghiThanhToan,
        PAGE,
      );
      yield* put(actions.paymentOrderReceivedDataSuccess({ listDeNghi }));
    }),
  ),
  latest(
    actions.getPaymentOrderDetail,
    sliceWorker(PaymentOrderSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { deNghi, listChiTiet } = data;
      const { id_DeNghiThanhToan } = param;
      yield* put(actions.paymentOrderReceivedDataSuccess({ id_DeNghiThanhToan, deNghi, listChiTiet }));
    }),
  ),
  send(
    actions.putPaymentOrderDetail,
    sliceWorker(
      PaymentOrderSlice,
      handOver(({ param }) => services.putDetail(param)),
    ),
  ),
];
