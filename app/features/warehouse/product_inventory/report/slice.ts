import type { DuBaoKhoItem } from '@/components/reports/capacityFigure';
import { loadingSlice } from '@/store/loadingSlice';

import { type ChiNhanh, DISMISS_ERROR, PREFIX } from '../types';
import type { BaoCaoItem, ViTriSuDungItem } from './types';

export const InventoryReportSlice = loadingSlice(
  'inventoryReport',
  `${PREFIX}INVENTORY_REPORT_GET_DATA`,
  {
    listChiNhanh: [] as ChiNhanh[],
    listBaoCao: [] as BaoCaoItem[],
    /** When the figures were taken. */
    stockTime: '',
    listViTri: [] as ViTriSuDungItem[],
    duBaoKho: [] as DuBaoKhoItem[],
  },
  DISMISS_ERROR,
);
