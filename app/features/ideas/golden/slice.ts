/*
 * Keeps a separate paged list for each tab of the approval. The field names must match those in
 * the tabs, as listOf looks them up by name.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { IdeaV2Item } from './types';

export const IdeasV2Slice = featureSlice(
  'IdeasV2',
  {
    dataDuyet1: emptyPage<IdeaV2Item>(),
    dataDuyet2: emptyPage<IdeaV2Item>(),
    dataDuyet3: emptyPage<IdeaV2Item>(),
    dataDaDuyetAll: emptyPage<IdeaV2Item>(),
    dataCancel: emptyPage<IdeaV2Item>(),
  },
  { creators: 'IdeaV2' },
);
