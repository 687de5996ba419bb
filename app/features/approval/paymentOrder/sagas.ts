import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askOrders } from './requests';
import { PaymentOrderSlice } from './slice';

export const PaymentOrderSagas: WatcherList = [
  latest(
    actions.getListPaymentOrder,
    sliceWorker(PaymentOrderSlice, function* ({ param, loadMore }) {
      const [listDeNghi] = yield* nextPage({
        held: state => state.PaymentOrderReducer.listDeNghi,
        loadMore,
        ask: page => askOrders({ ...param, page }),
        rowsOf: reply => reply.listDeNghi,
        idOf: order => order.id_DeNghiThanhToan,
      });
      yield* put(PaymentOrderSlice.actions.updatePaymentOrderState({ listDeNghi }));
    }),
  ),
];
