import type { Feature } from '@/features/manifest';

declare global {
  namespace App {
    interface Routes {
      ProductScanQRCode: undefined;
    }
  }
}

export const productScan: Feature = {
  key: 'warehouse/productInventory/scan',
  menus: {
    HomeProductInventory: [
      { place: 1, label: 'Quét QRCode', iconName: 'qr-code-outline', screen: 'ProductScanQRCode' },
    ],
  },
  routes: { ProductScanQRCode: () => import('./screens/ProductScanQRCode') },
};
