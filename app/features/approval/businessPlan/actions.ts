import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { BangTinhFilter, BangTinhId } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).BusinessPlanSagas);

export const getListBusinessPlanStart = action(
  'GET_LIST_BUSINESS_PLAN_START',
  (param: BangTinhFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getBusinessPlanDetail = action('GET_BUSINESS_PLAN_DETAIL', (param: BangTinhId) => ({ param }));
