import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoPL } from '../types';
import type { StockReportRow } from './types';

export const StockReportSlice = featureSlice('Report_Attachment_', {
  listKho: [] as KhoPL[],
  listStock: emptyPage<StockReportRow>(),
});
