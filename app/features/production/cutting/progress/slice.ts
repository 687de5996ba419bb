import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { sharedBy } from './cut';
import type { CutRollItem, CuttingProgressPlanItem } from './types';

export const CuttingProgressSlice = featureSlice('CuttingProgress', {
  data: emptyPage<CuttingProgressPlanItem>(),
  dataListCut: emptyPage<CutRollItem>(),
  /** Cutter and length of a ply that the next roll of a plan begins with. */
  forNext: undefined as (ReturnType<typeof sharedBy> & { idKeHoachCat: number }) | undefined,
});
