import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { PaymentOrderSlice } from './slice';
import * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PaymentOrderSagas);

export const { paymentOrderReceivedDataSuccess } = PaymentOrderSlice.actions;

export const getListPaymentOrder = action(
  'GET_LIST_PAYMENT_ORDER_START',
  (param: T.DeNghiFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getPaymentOrderDetail = action('GET_PAYMENT_ORDER_DETAIL', (param: T.DeNghiId) => ({ param }));

export const putPaymentOrderDetail = action(
  'PUT_PAYMENT_ORDER_DETAIL',
  (param: T.DeNghiDecision, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
