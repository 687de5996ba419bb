import { featureSlice } from '@/store/featureSlice';

import type { KhoItem } from '../types';
import type { StockItem } from './types';

/** The stock, and the settings of the warehouse. */
export const SmartInventorySlice = featureSlice('SmartInventory', {
  listKho: [] as KhoItem[],
  listStock: [] as StockItem[],
  useCheckingMachine: false,
});

export const { updateSmartInventoryState } = SmartInventorySlice.actions;
