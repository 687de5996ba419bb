import type { Reply } from '@/components/documents/replyNotice';

import { PaymentOrderSlice } from './slice';
import * as T from './types';

export const { paymentOrderReceivedDataSuccess } = PaymentOrderSlice.actions;

export const getListPaymentOrder = (param: T.DeNghiFilter, loadMore: boolean) => ({
  type: T.GET_LIST_PAYMENT_ORDER_START,
  payload: { param, loadMore },
});

export const getPaymentOrderDetail = (param: T.DeNghiId) => ({
  type: T.GET_PAYMENT_ORDER_DETAIL,
  payload: { param },
});

export const putPaymentOrderDetail = (param: T.DeNghiDecision, onSuccess: (reply: Reply) => void) => ({
  type: T.PUT_PAYMENT_ORDER_DETAIL,
  payload: { param, onSuccess },
});
