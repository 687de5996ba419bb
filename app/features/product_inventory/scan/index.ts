import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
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
  key: 'product_inventory/scan',
  slices,
  menus: {
    HomeProductInventory: [
      { place: 1, label: 'Quét QRCode', iconName: 'qr-code-outline', screen: 'ProductScanQRCode' },
    ],
  },
  routes: { ProductScanQRCode: () => import('./screens/ProductScanQRCode') },
};
