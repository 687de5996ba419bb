import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { HomeApprovalSlice } from '../hub/slice';
import { PREFIX } from '../types';
import { BillApprovalSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).BillSagas);

export const getDataOnSuccess = HomeApprovalSlice.actions.homeApprovalReceivedDataSuccess;
export const getBillDetailSuccess = BillApprovalSlice.actions.billApprovalReceivedDataSuccess;

export const getListBillStart = action('GET_LIST_BILL_START', (param: T.BillFilter, loadMore: boolean) => ({
  param,
  loadMore,
}));

export type BillId = Record<'idPhieuXuat', number | string>;

const get = (name: string) => action(name, (param: BillId) => ({ param }));
export const getBillDetailPXVTStart = get('GET_BILL_DETAIL_PXVT_START');
export const getBillDetailPXTPStart = get('GET_BILL_DETAIL_PXTP_START');

const put = (name: string) =>
  action(name, (param: T.BillDecision, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }));
export const putBillDetailPXVTStart = put('PUT_BILL_DETAIL_PXVT_START');
export const putBillDetailPXTPStart = put('PUT_BILL_DETAIL_PXTP_START');
