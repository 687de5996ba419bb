import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { PXDSummaryItem } from './types';

export const PXDSlice = featureSlice('PXD_ExportBill', {
  listPhieuXuat: emptyPage<PXDSummaryItem>(),
  listChiNhanh: [] as ChiNhanh[],
});
