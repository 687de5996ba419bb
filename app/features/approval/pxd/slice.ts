import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, PREFIX } from '../types';
import type { PXDSummaryItem } from './types';

export const PXDSlice = featureSlice('PXD', PREFIX, 'PXD_EXPORT_BILL', {
  listPhieuXuat: emptyPage<PXDSummaryItem>(),
  listChiNhanh: [] as ChiNhanh[],
});
