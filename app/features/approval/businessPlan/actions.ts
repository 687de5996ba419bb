import type { Reply } from '@/components/documents/replyNotice';

import { BusinessPlanSlice } from './slice';
import * as T from './types';

export const { businessPlanReceivedDataSuccess } = BusinessPlanSlice.actions;

export const getListBusinessPlanStart = (param: T.BangTinhFilter, loadMore: boolean) => ({
  type: T.GET_LIST_BUSINESS_PLAN_START,
  payload: { param, loadMore },
});

export const getBusinessPlanDetail = (param: T.BangTinhId) => ({
  type: T.GET_BUSINESS_PLAN_DETAIL,
  payload: { param },
});

export const putBusinessPlanDetail = (param: T.BangTinhDecision, onSuccess: (reply: Reply) => void) => ({
  type: T.PUT_BUSINESS_PLAN_DETAIL,
  payload: { param, onSuccess },
});
