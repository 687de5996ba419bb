import type { Feature } from '@/features/manifest';

import { texts } from '../texts';

declare global {
  namespace App {
    interface Routes {
      SearchInfomation: undefined;
    }
  }
}

/** Finds out what any code of the fabric-roll warehouse belongs to. */
export const search: Feature = {
  key: 'warehouse/smartInventory/search',
  menus: {
    SmartInventory: [
      { place: 1, label: texts.scanQRCode, iconName: 'qr-code-outline', screen: 'SearchInfomation' },
    ],
  },
  routes: { SearchInfomation: () => import('./screens/SearchInfomation') },
};
