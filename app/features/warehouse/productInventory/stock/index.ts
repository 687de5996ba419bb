import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { ProductStockSlice } from './slice';

const slices = [ProductStockSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ProductStock: undefined;
    }
  }
}

export const productStock: Feature = {
  key: 'warehouse/productInventory/stock',
  slices,
  menus: {
    HomeProductInventory: [{ place: 8, label: 'Stock', iconName: 'cube-outline', screen: 'ProductStock' }],
  },
  routes: { ProductStock: () => import('./screens/ProductStock') },
};
