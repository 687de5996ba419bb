import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { cuttingProgress } from '../texts';
import { CutCreateSlice, CutPlanSlice } from './slice';

const slices = [CutPlanSlice, CutCreateSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      CuttingProgress: typeof cuttingProgress;
    }
    interface Routes {
      CuttingPlan: undefined;
      /** Initial branch and day ("DD/MM/YYYY") of the form: those of the list that it is opened from. */
      CuttingPlanCreate: { maChiNhanh?: string; ngay?: string } | undefined;
    }
  }
}

/** What each table is to cut on a day. */
export const plans: Feature = {
  key: 'production/cutting/plans',
  slices,
  texts: { CuttingProgress: cuttingProgress },
  routes: {
    CuttingPlan: () => import('./screens/CuttingPlan'),
    CuttingPlanCreate: () => import('./screens/CuttingPlanCreate'),
  },
  records: { CuttingPlanCreate: () => 'new' },
};
