import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { BasketSlice } from './slice';

const slices = [BasketSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** Opened by `placeCartons`, or from the menu with the cartons that were scanned before. */
      KhoPL_CapNhat_ViTri: undefined;
      KhoPL_CapNhat_ViTri_ScanQRCode: undefined;
    }
  }
}

/** Puts cartons on a location. */
export const placing: Feature = {
  key: 'warehouse/smartInventory/accessories/placing',
  slices,
  menus: {
    HomeKhoPL: [
      {
        place: 3,
        label: 'Cập nhật vị trí thùng',
        iconName: 'location-outline',
        screen: 'KhoPL_CapNhat_ViTri',
      },
    ],
  },
  routes: {
    KhoPL_CapNhat_ViTri: () => import('./screens/KhoPL_CapNhat_ViTri'),
    KhoPL_CapNhat_ViTri_ScanQRCode: () => import('./screens/KhoPL_CapNhat_ViTri_ScanQRCode'),
  },
};
