import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { BusinessPlanSlice } from './slice';
import type { BangTinhId } from './types';

const slices = { BusinessPlanReducer: BusinessPlanSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      BusinessPlan: undefined;
      BusinessPlanDetail: BangTinhId;
      BusinessPlanNPL: BangTinhId;
    }
  }
}

export const businessPlan: Feature = {
  key: 'approval/businessPlan',
  slices,
  routes: {
    BusinessPlan: () => import('./screens/BusinessPlans'),
    BusinessPlanDetail: () => import('./screens/BusinessPlan'),
    BusinessPlanNPL: () => import('./screens/Materials'),
  },
};
