import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoPL } from '../types';
import type { InspectionItem } from './types';

export const InspectionsSlice = featureSlice('KhoPL_NhapKho_', {
  listKho: [] as KhoPL[],
  listGiamDinhPL: emptyPage<InspectionItem>(),
});
