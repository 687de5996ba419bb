import type { Reply } from '@/components/documents/replyNotice';

import { PaymentOrderSlice } from './slice';
import * as T from './types';

export const { paymentOrderReceivedDataSuccess } = PaymentOrderSlice.actions;

export interface ListRequest {
  param: T.DeNghiFilter;
  loadMore: boolean;
}
export const getListPaymentOrder = (param: T.DeNghiFilter, loadMore: boolean) => ({
  type: T.GET_LIST_PAYMENT_ORDER_START,
  payload: { param, loadMore },
});

export interface DetailRequest {
  param: { id_DeNghiThanhToan: number | string; loaiXNK: number };
}
export const getPaymentOrderDetail = (param: DetailRequest['param']) => ({
  type: T.GET_PAYMENT_ORDER_DETAIL,
  payload: { param },
});

export interface DecisionRequest {
  param: {
    id_DeNghiThanhToan: number | string;
    /** The state it was decided in: the back end refuses if somebody else was faster. */
    trangThai: number;
    loaiPheDuyet: string;
  };
  onSuccess: (reply: Reply) => void;
}
export const putPaymentOrderDetail = (
  param: DecisionRequest['param'],
  onSuccess: DecisionRequest['onSuccess'],
) => ({ type: T.PUT_PAYMENT_ORDER_DETAIL, payload: { param, onSuccess } });
