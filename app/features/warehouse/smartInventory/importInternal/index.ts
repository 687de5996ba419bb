import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import type { OpenNote, PhieuNhapId } from '../imports/types';
import { texts } from '../texts';
import { ImportInternalSlice } from './slice';

const slices = [ImportInternalSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ImportInternal: undefined;
      ImportInternalDetail: PhieuNhapId;
      ImportInternalCreate: OpenNote;
    }
  }
}

/** Takes in the rolls that another warehouse of the company has issued. */
export const importInternal: Feature = {
  key: 'warehouse/smartInventory/importInternal',
  slices,
  menus: {
    SmartInventory: [
      { place: 9, label: texts.importInternal, iconName: 'download-outline', screen: 'ImportInternal' },
    ],
  },
  routes: {
    ImportInternal: () => import('./screens/ImportInternal'),
    ImportInternalDetail: () => import('./screens/ImportInternalDetail'),
    ImportInternalCreate: () => import('./screens/ImportInternalCreate'),
  },
};
