import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { StockReportSlice } from './slice';

const slices = [StockReportSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      KhoPL_Stock: undefined;
      KhoPL_TrucQuan_Report: undefined;
    }
  }
}

/** Stock of an accessory warehouse, and its age. */
export const stock: Feature = {
  key: 'warehouse/smartInventory/accessories/stock',
  slices,
  menus: {
    HomeKhoPL: [
      { place: 11, label: 'Stock kho phụ liệu', iconName: 'list-outline', screen: 'KhoPL_Stock' },
      {
        place: 12,
        label: 'Tồn kho theo thời gian',
        iconName: 'pie-chart-outline',
        screen: 'KhoPL_TrucQuan_Report',
      },
    ],
  },
  routes: {
    KhoPL_Stock: () => import('./screens/KhoPL_Stock'),
    KhoPL_TrucQuan_Report: () => import('./screens/KhoPL_TrucQuan_Report'),
  },
};
