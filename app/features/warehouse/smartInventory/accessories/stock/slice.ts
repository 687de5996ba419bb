import { featureSlice } from '@/store/featureSlice';

import { type KhoPL, PREFIX } from '../types';
import type { StockReportRow } from './types';

export const StockReportSlice = featureSlice('StockReport', PREFIX, 'STOCK_REPORT_INVENTORY', {
  listKho: [] as KhoPL[],
  listStock: [] as StockReportRow[],
});
