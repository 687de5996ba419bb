import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import type { PhieuNhapId } from '../imports/types';
import { texts } from '../texts';
import { ImportRemnantSlice } from './slice';
import type { IssuedRoll } from './types';

const slices = { ImportRemnantReducer: ImportRemnantSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ImportRemnantContainer: undefined;
      ImportRemmantDetail: PhieuNhapId;
      ImportRemmantCreate: PhieuNhapId;
      /** A roll, and the note it is to come back on. */
      ImportItemDetail: IssuedRoll & PhieuNhapId;
    }
  }
}

/** Takes back what production has left of the rolls it was issued. */
export const importRemnant: Feature = {
  key: 'warehouse/smartInventory/importRemnant',
  slices,
  menus: {
    SmartInventory: [
      {
        place: 8,
        label: texts.nhapLaiVai,
        iconName: 'return-down-back-outline',
        screen: 'ImportRemnantContainer',
      },
    ],
  },
  routes: {
    ImportRemnantContainer: () => import('./screens/ReturnNotes'),
    ImportRemmantDetail: () => import('./screens/ReturnNote'),
    ImportRemmantCreate: () => import('./screens/IssuedRolls'),
    ImportItemDetail: () => import('./screens/ReturnRoll'),
  },
};
