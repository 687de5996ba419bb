import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { ScanQRCodeSlice } from './slice';

const slices = { ScanQRCodeReducer: ScanQRCodeSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ProductScanQRCode: undefined;
    }
  }
}

export const productScan: Feature = {
  key: 'warehouse/product_inventory/scan',
  slices,
  menus: {
    HomeProductInventory: [
      { place: 1, label: 'Quét QRCode', iconName: 'qr-code-outline', screen: 'ProductScanQRCode' },
    ],
  },
  routes: { ProductScanQRCode: () => import('./screens/ProductScanQRCode') },
};
