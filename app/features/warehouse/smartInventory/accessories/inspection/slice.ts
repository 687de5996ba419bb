import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type KhoPL, PREFIX } from '../types';
import type { InspectionItem } from './types';

export const InspectionsSlice = featureSlice('Inspections', PREFIX, 'INSPECTION', {
  listKho: [] as KhoPL[],
  listGiamDinhPL: emptyPage<InspectionItem>(),
});
