import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { CuttingProgressSlice } from './slice';
import type { CuttingProgressPlanItem } from './types';

const slices = [CuttingProgressSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      CuttingProgress: undefined;
      CuttingProgressListCut: { dataPlan: CuttingProgressPlanItem };
      /** `idTienDoCat`: ID of a roll that is saved already. */
      CuttingProgressInputCut: {
        dataPlan: CuttingProgressPlanItem;
        idTienDoCat?: number;
        isDuyet?: boolean;
      };
    }
  }
}

/** What each table has cut of its plans, roll by roll. */
export const progress: Feature = {
  key: 'production/cutting/progress',
  slices,
  routes: {
    CuttingProgress: () => import('./screens/CuttingProgress'),
    CuttingProgressListCut: () => import('./screens/CuttingProgressListCut'),
    CuttingProgressInputCut: () => import('./screens/CuttingProgressInputCut'),
  },
  records: {
    CuttingProgressListCut: ({ dataPlan }) => dataPlan.idKeHoachCat,
    CuttingProgressInputCut: ({ dataPlan, idTienDoCat }) => idTienDoCat ?? ['new', dataPlan.idKeHoachCat],
  },
};
