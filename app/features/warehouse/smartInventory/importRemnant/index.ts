import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import type { OpenNote, PhieuNhapId } from '../imports/types';
import { texts } from '../texts';
import { ImportRemnantSlice } from './slice';
import type { ReturnableRoll } from './types';

const slices = [ImportRemnantSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ImportRemnantContainer: undefined;
      ImportRemmantDetail: PhieuNhapId;
      ImportRemmantCreate: OpenNote;
      /** Roll, and the note that it will be returned on. */
      ImportItemDetail: ReturnableRoll & OpenNote;
    }
  }
}

/** Takes back what is left of the rolls that production was issued. */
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
    ImportRemnantContainer: () => import('./screens/ImportRemnantContainer'),
    ImportRemmantDetail: () => import('./screens/ImportRemmantDetail'),
    ImportRemmantCreate: () => import('./screens/ImportRemmantCreate'),
    ImportItemDetail: () => import('./screens/ImportItemDetail'),
  },
  records: {
    ImportItemDetail: ({ id_PhieuNhapKho, id_TheKhoCuon }) => [id_PhieuNhapKho, id_TheKhoCuon],
  },
};
