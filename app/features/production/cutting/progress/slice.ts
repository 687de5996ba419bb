import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX } from '../types';
import type { CutRollItem, CuttingProgressPlanItem } from './types';

export const CuttingProgressSlice = featureSlice('CuttingProgress', PREFIX, 'CUTTING_PROGRESS', {
  data: emptyPage<CuttingProgressPlanItem>(),
  dataListCut: emptyPage<CutRollItem>(),
});
