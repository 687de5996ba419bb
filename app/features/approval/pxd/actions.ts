import type { Reply } from '@/components/documents/replyNotice';

import { PXDSlice } from './slice';
import * as T from './types';

export const { PXD_ExportBillReceivedDataSuccess } = PXDSlice.actions;

export const getListPXD_ExportBillStart = (param: T.PXDQuery, loadMore: boolean) => ({
  type: T.GET_LIST_PXD_EXPORT_BILL_START,
  payload: { param, loadMore },
});

export const getPXD_ExportBillDetail = (param: T.PXDId) => ({
  type: T.GET_PXD_EXPORT_BILL_DETAIL,
  payload: { param },
});

export const putPXD_ExportBillDetail = (param: T.PXDDecision, onSuccess: (reply: Reply) => void) => ({
  type: T.PUT_PXD_EXPORT_BILL_DETAIL,
  payload: { param, onSuccess },
});
