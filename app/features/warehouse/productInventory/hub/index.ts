/*
 * Puts the finished goods on the inventory menu and registers the menu screen behind that row. The
 * shared texts are typed from the object itself, so a text added there is known to `App.Texts`
 * without a change here.
 */
import { AppImages } from '@/config/AppImages';
import type { Feature } from '@/features/manifest';

import { texts } from '../texts';

declare global {
  namespace App {
    interface Texts {
      productInventory: typeof texts;
    }
    interface Routes {
      HomeProductInventory: undefined;
    }
  }
}

/** Menu of the finished goods. Each of their features adds its own row. */
export const hub: Feature = {
  key: 'warehouse/productInventory/hub',
  texts: { productInventory: texts },
  menus: {
    HomeInventory: [
      {
        place: 3,
        label: 'Thành phẩm',
        imageAssets: AppImages.kho_thanh_pham,
        screen: 'HomeProductInventory',
      },
    ],
  },
  routes: { HomeProductInventory: () => import('./screens/HomeProductInventory') },
};
