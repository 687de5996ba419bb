import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';
import type { ChosenId } from '@/utils/chosenId';

import { texts } from '../texts';
import type { ChiNhanh } from '../types';
import { ExportProductSlice } from './slice';

interface OfPackingList {
  id_ListXuat: number;
  /** Name of the packing list, as its list shows it. */
  maListXuat?: string;
  chiNhanh: ChiNhanh;
  hangTreo: boolean;
}

const slices = [ExportProductSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      PackingListXuat: undefined;
      PackingListXuatDetail: OfPackingList;
      /** Ships from the stock of this branch. */
      CreateExportProduct: OfPackingList & { chiNhanh: { maCN: ChosenId<string> } };
    }
  }
}

export const exportProduct: Feature = {
  key: 'warehouse/productInventory/exports',
  slices,
  menus: {
    HomeProductInventory: [
      { place: 5, label: texts.packingList, iconName: 'list-outline', screen: 'PackingListXuat' },
    ],
  },
  routes: {
    PackingListXuat: () => import('./screens/PackingListXuat'),
    PackingListXuatDetail: () => import('./screens/PackingListXuatDetail'),
    CreateExportProduct: () => import('./screens/CreateExportProduct'),
  },
  records: { CreateExportProduct: ({ id_ListXuat, chiNhanh }) => [id_ListXuat, chiNhanh.maCN] },
};
