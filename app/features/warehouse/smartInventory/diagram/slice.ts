import { featureSlice } from '@/store/featureSlice';

import { type KhoItem, PREFIX } from '../types';
import type { TrucQuanItem } from './types';

export const DiagramSlice = featureSlice('Diagram', PREFIX, 'DIAGRAM_INVENTORY', {
  listKho: [] as KhoItem[],
  listDiagram: [] as TrucQuanItem[],
});
