import type { DuBaoKhoItem } from '@/components/reports/capacityFigure';
import { loadingSlice } from '@/store/loadingSlice';

import { DISMISS_ERROR, type KhoItem, PREFIX } from '../types';
import type { StockItem, StockTimeItem, ViTriSuDungItem } from './types';

/** What the stock and the overview show, and the settings of the warehouse. */
export const SmartInventorySlice = loadingSlice(
  'smartInventory',
  `${PREFIX}SMART_INVENTORY`,
  {
    stockTime: [] as StockTimeItem[],
    listViTriSuDung: [] as ViTriSuDungItem[],
    listKho: [] as KhoItem[],
    listStock: [] as StockItem[],
    duBaoKho: [] as DuBaoKhoItem[],
    useCheckingMachine: false,
  },
  DISMISS_ERROR,
);
