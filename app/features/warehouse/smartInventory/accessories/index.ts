import { AppImages } from '@/config/AppImages';
import type { Feature } from '@/features/manifest';

import { exportsOfAccessories } from './exports';
import { importsOfAccessories } from './imports';
import { inspection } from './inspection';
import { items } from './items';
import { placing } from './placing';
import { stock } from './stock';
import { visual } from './visual';

declare global {
  namespace App {
    interface Routes {
      /** Menu of the accessory warehouse. Each of its features adds its own rows. */
      HomeKhoPL: undefined;
    }
  }
}

/** Warehouse of accessories, such as buttons, threads, labels and zips, in cartons. */
const hub: Feature = {
  key: 'warehouse/smartInventory/accessories',
  menus: {
    HomeInventory: [
      { place: 2, label: 'Phụ liệu', imageAssets: AppImages.kho_phu_lieu, screen: 'HomeKhoPL' },
    ],
  },
  routes: { HomeKhoPL: () => import('./screens/HomeKhoPL') },
};

export const accessories: Feature[] = [
  hub,
  inspection,
  items,
  placing,
  exportsOfAccessories,
  importsOfAccessories,
  visual,
  stock,
];
