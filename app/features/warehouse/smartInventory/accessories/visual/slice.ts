import { featureSlice } from '@/store/featureSlice';

import { type KhoPL, PREFIX } from '../types';
import type { TrucQuanLocation } from './types';

export const DiagramSlice = featureSlice('Diagram', PREFIX, 'DIAGRAM_ATTACHMENT', {
  listKho: [] as KhoPL[],
  listDiagram: [] as TrucQuanLocation[],
});
