import type { Reply } from '@/components/documents/replyNotice';

import { HomeApprovalSlice } from '../hub/slice';
import { BillApprovalSlice } from './slice';
import * as T from './types';

export const getDataOnSuccess = HomeApprovalSlice.actions.homeApprovalReceivedDataSuccess;
export const getBillDetailSuccess = BillApprovalSlice.actions.billApprovalReceivedDataSuccess;

export interface ListRequest {
  param: T.BillFilter;
  loadMore: boolean;
}
export const getListBillStart = (param: T.BillFilter, loadMore: boolean) => ({
  type: T.GET_LIST_BILL_START,
  payload: { param, loadMore },
});

export interface DetailRequest {
  param: { idPhieuXuat: number | string };
}
const get = (type: string) => (param: DetailRequest['param']) => ({ type, payload: { param } });
export const getBillDetailPXVTStart = get(T.GET_BILL_DETAIL_PXVT_START);
export const getBillDetailPXTPStart = get(T.GET_BILL_DETAIL_PXTP_START);

export interface DecisionRequest {
  param: T.BillDecision;
  onSuccess: (reply: Reply) => void;
}
const put = (type: string) => (param: T.BillDecision, onSuccess: DecisionRequest['onSuccess']) => ({
  type,
  payload: { param, onSuccess },
});
export const putBillDetailPXVTStart = put(T.PUT_BILL_DETAIL_PXVT_START);
export const putBillDetailPXTPStart = put(T.PUT_BILL_DETAIL_PXTP_START);
