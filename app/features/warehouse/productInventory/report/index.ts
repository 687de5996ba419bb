import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import { InventoryReportSlice } from './slice';

const slices = [InventoryReportSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      InventoryReport: undefined;
    }
  }
}

export const inventoryReport: Feature = {
  key: 'warehouse/productInventory/report',
  slices,
  menus: {
    HomeProductInventory: [
      { place: 7, label: texts.visualReport, iconName: 'bar-chart-outline', screen: 'InventoryReport' },
    ],
  },
  routes: { InventoryReport: () => import('./screens/InventoryReport') },
};
