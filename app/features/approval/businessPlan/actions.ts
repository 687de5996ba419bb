import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { BangTinhId } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).BusinessPlanSagas);

export const getBusinessPlanDetail = action('GET_BUSINESS_PLAN_DETAIL', (param: BangTinhId) => ({ param }));
