import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, PREFIX } from '../types';
import type { PhieuRaCongItem } from './types';

export const GatePassSlice = featureSlice('GatePass', PREFIX, 'CAT_RA_CONG', {
  listPhieuXuat: emptyPage<PhieuRaCongItem>(),
  listChiNhanh: [] as ChiNhanh[],
});
