import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { TechnologySlice } from './slice';
import type { OpenedCheck } from './types';

const slices = { TechnologyReducer: TechnologySlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      TechnologyOperationCheckDetail: { data: OpenedCheck };
    }
  }
}

/** Whether garments are sewn as the standard has it, operation by operation. */
export const technology: Feature = {
  key: 'technology',
  slices,
  routes: {
    TechnologyOperationCheckDetail: () => import('./screens/TechnologyOperationCheckDetail'),
  },
};
