import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { DISMISS_ERROR, PREFIX } from '../types';
import type { ModelItem } from './types';

export const ModelManagerSlice = loadingSlice(
  'modelManager',
  `${PREFIX}MODEL_MANAGER`,
  { listModel: emptyPage<ModelItem>() },
  DISMISS_ERROR,
);
