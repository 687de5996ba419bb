import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { SmartInventorySlice } from './slice';

const slices = [SmartInventorySlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

/** Two tabs of the fabric-roll warehouse: its stock, and an overview of how full it is. */
export const stock: Feature = { key: 'warehouse/smartInventory/stock', slices };
