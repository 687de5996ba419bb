import { featureSlice } from '@/store/featureSlice';

import type { KhoItem } from '../types';
import type { TrucQuanItem } from './types';

export const DiagramSlice = featureSlice('Diagram', {
  listKho: [] as KhoItem[],
  listDiagram: [] as TrucQuanItem[],
});
