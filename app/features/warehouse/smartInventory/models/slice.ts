import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX } from '../types';
import type { ModelItem } from './types';

export const ModelManagerSlice = featureSlice('ModelManager', PREFIX, 'MODEL_MANAGER', {
  listModel: emptyPage<ModelItem>(),
});
