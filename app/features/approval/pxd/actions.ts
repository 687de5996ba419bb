import type { Reply } from '@/components/documents/replyNotice';

import { PXDSlice } from './slice';
import * as T from './types';

export const { PXD_ExportBillReceivedDataSuccess } = PXDSlice.actions;

export interface ListRequest {
  param: T.PXDQuery;
  loadMore: boolean;
}
export const getListPXD_ExportBillStart = (param: T.PXDQuery, loadMore: boolean) => ({
  type: T.GET_LIST_PXD_EXPORT_BILL_START,
  payload: { param, loadMore },
});

export interface DetailRequest {
  param: { id_PhieuXuat: number | string };
}
export const getPXD_ExportBillDetail = (param: DetailRequest['param']) => ({
  type: T.GET_PXD_EXPORT_BILL_DETAIL,
  payload: { param },
});

export interface DecisionRequest {
  /** `action` names the level that confirms, or takes the bill back. */
  param: { id_PhieuXuat: number | string; action: string };
  onSuccess: (reply: Reply) => void;
}
export const putPXD_ExportBillDetail = (
  param: DecisionRequest['param'],
  onSuccess: DecisionRequest['onSuccess'],
) => ({ type: T.PUT_PXD_EXPORT_BILL_DETAIL, payload: { param, onSuccess } });
