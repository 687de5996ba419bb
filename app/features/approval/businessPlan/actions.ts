import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { BusinessPlanSlice } from './slice';
import * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).BusinessPlanSagas);

export const { businessPlanReceivedDataSuccess } = BusinessPlanSlice.actions;

export const getListBusinessPlanStart = action(
  'GET_LIST_BUSINESS_PLAN_START',
  (param: T.BangTinhFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getBusinessPlanDetail = action('GET_BUSINESS_PLAN_DETAIL', (param: T.BangTinhId) => ({ param }));

export const putBusinessPlanDetail = action(
  'PUT_BUSINESS_PLAN_DETAIL',
  (param: T.BangTinhDecision, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
