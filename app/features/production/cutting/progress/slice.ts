import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { CutRollItem, CuttingProgressPlanItem } from './types';

export const CuttingProgressSlice = featureSlice('CuttingProgress', {
  data: emptyPage<CuttingProgressPlanItem>(),
  dataListCut: emptyPage<CutRollItem>(),
});
