import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DoiQuaItem, ScoredIdea } from './types';

export const IdeasReportSlice = featureSlice('IdeasReport', {
  /** Of one person. */
  listIdeaTotal: emptyPage<ScoredIdea>(),
  data: emptyPage<DoiQuaItem>(),
  /** Of everybody, to be confirmed. */
  dataDuyet: emptyPage<DoiQuaItem>(),
});
