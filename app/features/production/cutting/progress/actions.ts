import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { CutsQuery, PlansQuery } from './requests';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).CuttingProgressSagas);

export const getListCuttingProgressPlan = action(
  'CUTTING_PROGRESS_GET_LIST',
  (data: PlansQuery, loadMore: boolean) => ({ data, loadMore }),
);
export const getListCuttingProgress_ListCut = action(
  'CUTTING_PROGRESS_GET_LIST_CUT',
  (data: CutsQuery, loadMore: boolean) => ({ data, loadMore }),
);
