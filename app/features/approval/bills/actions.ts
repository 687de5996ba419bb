import type { Reply } from '@/components/documents/replyNotice';

import { HomeApprovalSlice } from '../hub/slice';
import { BillApprovalSlice } from './slice';
import * as T from './types';

export const getDataOnSuccess = HomeApprovalSlice.actions.homeApprovalReceivedDataSuccess;
export const getBillDetailSuccess = BillApprovalSlice.actions.billApprovalReceivedDataSuccess;

export const getListBillStart = (param: T.BillFilter, loadMore: boolean) => ({
  type: T.GET_LIST_BILL_START,
  payload: { param, loadMore },
});

const get = (type: string) => (param: { idPhieuXuat: number | string }) => ({ type, payload: { param } });
export const getBillDetailPXVTStart = get(T.GET_BILL_DETAIL_PXVT_START);
export const getBillDetailPXTPStart = get(T.GET_BILL_DETAIL_PXTP_START);

const put = (type: string) => (param: T.BillDecision, onSuccess: (reply: Reply) => void) => ({
  type,
  payload: { param, onSuccess },
});
export const putBillDetailPXVTStart = put(T.PUT_BILL_DETAIL_PXVT_START);
export const putBillDetailPXTPStart = put(T.PUT_BILL_DETAIL_PXTP_START);
