import { AppImages } from '@/config/AppImages';
import type { Feature } from '@/features/manifest';

import { texts } from '../texts';

declare global {
  namespace App {
    interface Texts {
      smartInventory: typeof texts;
    }
    interface Routes {
      HomeInventory: undefined;
      SmartInventory: undefined;
      SettingInventory: undefined;
    }
  }
}

/** Menu of all warehouses. Each adds its own tile, and the features for fabric rolls add their rows. */
export const hub: Feature = {
  key: 'warehouse/smartInventory/hub',
  texts: { smartInventory: texts },
  functions: [{ name: 'Kho', screen: 'HomeInventory', image: 'iconInventory' }],
  menus: {
    HomeInventory: [
      { place: 1, label: 'Nguyên liệu', imageAssets: AppImages.kho_nguyen_lieu, screen: 'SmartInventory' },
      { place: 6, label: 'Cài đặt', imageAssets: AppImages.kho_setting, screen: 'SettingInventory' },
    ],
  },
  routes: {
    HomeInventory: () => import('./screens/HomeInventory'),
    SmartInventory: () => import('./screens/SmartInventory'),
    SettingInventory: () => import('./screens/SettingInventory'),
  },
};
