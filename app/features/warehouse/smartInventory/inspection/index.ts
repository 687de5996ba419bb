import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import { InspectionSlice } from './slice';
import type { GiamDinhNPLId, ItemDetailId } from './types';

const slices = [InspectionSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      Inspection: undefined;
      InspectionDetail: GiamDinhNPLId;
      /** The report is missing if the roll was opened by scanning its code. */
      PackingList_ItemDetail: ItemDetailId & Partial<GiamDinhNPLId>;
    }
  }
}

/** Delivered fabric: its inspection reports, and the labels of its rolls. */
export const inspection: Feature = {
  key: 'warehouse/smartInventory/inspection',
  slices,
  menus: {
    SmartInventory: [{ place: 2, label: texts.bbgd, iconName: 'clipboard-outline', screen: 'Inspection' }],
  },
  routes: {
    Inspection: () => import('./screens/Inspection'),
    InspectionDetail: () => import('./screens/InspectionDetail'),
    PackingList_ItemDetail: () => import('./screens/PackingList_ItemDetail'),
  },
};
