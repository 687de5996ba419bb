/*
 * State of the diagram: the locations and the warehouses to choose from, both empty at the start.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoPL } from '../types';
import type { TrucQuanLocation } from './types';

export const AccessoryDiagramSlice = featureSlice('KhoPL_TrucQuan_', {
  listKho: [] as KhoPL[],
  listDiagram: emptyPage<TrucQuanLocation>(),
});
