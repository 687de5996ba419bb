import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import { SearchInfomationSlice } from './slice';

const slices = { SearchInfomationReducer: SearchInfomationSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      SearchInfomation: undefined;
    }
  }
}

/** Tells what any code of the fabric-roll warehouse belongs to. */
export const search: Feature = {
  key: 'warehouse/smartInventory/search',
  slices,
  menus: {
    SmartInventory: [
      { place: 1, label: texts.scanQRCode, iconName: 'qr-code-outline', screen: 'SearchInfomation' },
    ],
  },
  routes: { SearchInfomation: () => import('./screens/SearchInfomation') },
};
