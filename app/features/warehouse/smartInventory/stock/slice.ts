import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoItem } from '../types';
import type { StockItem } from './types';

/** The stock, and the settings of the warehouse. */
export const SmartInventorySlice = featureSlice('SmartInventory', {
  listKho: [] as KhoItem[],
  listStock: emptyPage<StockItem>(),
  useCheckingMachine: false,
});

export const { updateSmartInventoryState } = SmartInventorySlice.actions;
