import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      HomeKhoPL: ToCome;
      ListTruck: ToCome;
    }
  }
}

/** Trucks, and the warehouse of accessories. */
export const truck: Feature = {
  key: 'planned/truck',
  menus: {
    HomeInventory: [
      { place: 2, label: 'Phụ liệu', imageAssets: AppImages.kho_phu_lieu, screen: 'HomeKhoPL' },
    ],
  },
  functions: [{ id: 13, name: 'Xe ra vào', screen: 'ListTruck', image: AppImages.iconTruck }],
};
