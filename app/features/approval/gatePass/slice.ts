import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { PhieuRaCongItem } from './types';

export const GatePassSlice = featureSlice('Cat_RaCong_', {
  listPhieuXuat: emptyPage<PhieuRaCongItem>(),
  listChiNhanh: [] as ChiNhanh[],
});
