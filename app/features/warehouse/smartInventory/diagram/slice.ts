import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoItem } from '../types';
import type { TrucQuanItem } from './types';

export const DiagramSlice = featureSlice('Diagram', {
  listKho: [] as KhoItem[],
  listDiagram: emptyPage<TrucQuanItem>(),
});
