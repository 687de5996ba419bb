import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ModelItem } from './types';

export const ModelManagerSlice = featureSlice('ModelManager', {
  listModel: emptyPage<ModelItem>(),
});
