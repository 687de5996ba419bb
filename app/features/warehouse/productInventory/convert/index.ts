import type { Feature } from '@/features/manifest';

declare global {
  namespace App {
    interface Routes {
      ConvertProduct: undefined;
    }
  }
}

export const convertProduct: Feature = {
  key: 'warehouse/productInventory/convert',
  menus: {
    HomeProductInventory: [
      { place: 4, label: 'Xuất chuyển PO', iconName: 'swap-horizontal-outline', screen: 'ConvertProduct' },
    ],
  },
  routes: { ConvertProduct: () => import('./screens/ConvertProduct') },
};
