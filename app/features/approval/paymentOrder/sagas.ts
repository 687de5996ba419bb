import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { PaymentOrderSlice } from './slice';
import * as T from './types';

const PAGE = 50;

const getListPaymentOrder = sliceWorker<typeof actions.getListPaymentOrder>(
  PaymentOrderSlice,
  function* ({ param, loadMore }) {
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
  },
);

const getPaymentOrderDetail = sliceWorker<typeof actions.getPaymentOrderDetail>(
  PaymentOrderSlice,
  function* ({ param }) {
    const { data } = yield* call(services.getDetail, param);
    const { deNghi, listChiTiet } = data;
    const { id_DeNghiThanhToan } = param;
    yield* put(actions.paymentOrderReceivedDataSuccess({ id_DeNghiThanhToan, deNghi, listChiTiet }));
  },
);

const putPaymentOrderDetail = sliceWorker<typeof actions.putPaymentOrderDetail>(
  PaymentOrderSlice,
  function* ({ param, onSuccess }) {
    const { data } = yield* call(services.putDetail, param);
    answer(onSuccess, data);
  },
);

export const PaymentOrderSagas: WatcherList = [
  latest(T.GET_LIST_PAYMENT_ORDER_START, getListPaymentOrder),
  latest(T.GET_PAYMENT_ORDER_DETAIL, getPaymentOrderDetail),
  first(T.PUT_PAYMENT_ORDER_DETAIL, putPaymentOrderDetail),
];
