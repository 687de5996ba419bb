import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DoiQuaItem, ScoredIdea } from './types';

export const IdeasReportSlice = featureSlice('IdeasReport', {
  /** Ideas of one person; `data` holds the same person's exchanges. */
  listIdeaTotal: emptyPage<ScoredIdea>(),
  data: emptyPage<DoiQuaItem>(),
  /** Exchange requests of all people, to be confirmed. */
  dataDuyet: emptyPage<DoiQuaItem>(),
});
