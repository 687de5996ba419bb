import type { Reply } from '@/components/documents/replyNotice';

import { BusinessPlanSlice } from './slice';
import * as T from './types';

export const { businessPlanReceivedDataSuccess } = BusinessPlanSlice.actions;

export interface ListRequest {
  param: T.BangTinhFilter;
  loadMore: boolean;
}
export const getListBusinessPlanStart = (param: T.BangTinhFilter, loadMore: boolean) => ({
  type: T.GET_LIST_BUSINESS_PLAN_START,
  payload: { param, loadMore },
});

export interface DetailRequest {
  param: { maHang_ID: number | string };
}
export const getBusinessPlanDetail = (param: DetailRequest['param']) => ({
  type: T.GET_BUSINESS_PLAN_DETAIL,
  payload: { param },
});

export interface DecisionRequest {
  param: {
    maHang_ID: number | string;
    /** The stage it was decided in: the back end refuses if somebody else was faster. */
    trangThai: number | undefined;
    loaiPheDuyet: string;
  };
  onSuccess: (reply: Reply) => void;
}
export const putBusinessPlanDetail = (
  param: DecisionRequest['param'],
  onSuccess: DecisionRequest['onSuccess'],
) => ({ type: T.PUT_BUSINESS_PLAN_DETAIL, payload: { param, onSuccess } });
