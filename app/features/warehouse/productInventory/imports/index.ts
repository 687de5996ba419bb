/*
 * Registers the imports of finished goods: their state, a menu row that opens the list, and four
 * screens. Each screen is loaded by dynamic import when its route function is called.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import type { ChiNhanh } from '../types';
import { ListProductSlice } from './slice';
import type { NhapKhoId } from './types';

const slices = [ListProductSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    // Both import screens need the ID of an import, while a new import can be opened without
    // params or with a branch already chosen.
    interface Routes {
      ListMaHang: undefined;
      MaHangDetail: NhapKhoId;
      ListBoxImport: NhapKhoId;
      CreateProduct: { chiNhanh?: ChiNhanh } | undefined;
    }
  }
}

export const listProduct: Feature = {
  key: 'warehouse/productInventory/imports',
  slices,
  menus: {
    HomeProductInventory: [
      { place: 3, label: texts.importProduct, iconName: 'enter-outline', screen: 'ListMaHang' },
    ],
  },
  routes: {
    ListMaHang: () => import('./screens/ListMaHang'),
    MaHangDetail: () => import('./screens/MaHangDetail'),
    ListBoxImport: () => import('./screens/ListBoxImport'),
    CreateProduct: () => import('./screens/CreateProduct'),
  },
  records: { CreateProduct: () => 'new' },
};
