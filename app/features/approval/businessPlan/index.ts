import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { texts } from '../texts';
import { BusinessPlanSlice } from './slice';
import type { BangTinhId } from './types';

const slices = [BusinessPlanSlice];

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
  menus: {
    HomeApproval: [
      { place: 9, label: texts.businessPlan, iconName: 'reload-circle-sharp', screen: 'BusinessPlan' },
    ],
  },
  routes: {
    BusinessPlan: () => import('./screens/BusinessPlan'),
    BusinessPlanDetail: () => import('./screens/BusinessPlanDetail'),
    BusinessPlanNPL: () => import('./screens/BusinessPlanNPL'),
  },
};
