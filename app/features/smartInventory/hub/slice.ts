import { loadingSlice } from '@/store/loadingSlice';

import { DISMISS_ERROR, type KhoItem, PREFIX } from '../types';

/** What the stock and the overview show, and the settings of the warehouse. */
export const SmartInventorySlice = loadingSlice(
  'smartInventory',
  `${PREFIX}SMART_INVENTORY`,
  {
    stockTime: [] as unknown[],
    listViTriSuDung: [] as unknown[],
    listKho: [] as KhoItem[],
    listStock: [] as unknown[],
    duBaoKho: [] as unknown[],
    useCheckingMachine: false,
  },
  DISMISS_ERROR,
);
