import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { InspectionsSlice } from './slice';

const slices = [InspectionsSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      GiamDinhPL: undefined;
      GiamDinhDetail: { id_GiamDinhNPL: number; id_PackingList: number; id_Kho: number };
      GiamDinhPL_ScanQRCode: { id_GiamDinhNPL: number; id_PackingList: number };
      CartonDetail: { id_Carton: number; id_GiamDinhNPL: number };
    }
  }
}

/** Inspections of accessories that suppliers deliver, which are packed into labelled cartons. */
export const inspection: Feature = {
  key: 'warehouse/smartInventory/accessories/inspection',
  slices,
  menus: {
    HomeKhoPL: [
      { place: 2, label: 'Giám định phụ liệu', iconName: 'clipboard-outline', screen: 'GiamDinhPL' },
    ],
  },
  routes: {
    GiamDinhPL: () => import('./screens/GiamDinhPL'),
    GiamDinhDetail: () => import('./screens/GiamDinhDetail'),
    GiamDinhPL_ScanQRCode: () => import('./screens/GiamDinhPL_ScanQRCode'),
    CartonDetail: () => import('./screens/CartonDetail'),
  },
  records: {
    GiamDinhDetail: ({ id_GiamDinhNPL }) => id_GiamDinhNPL,
    GiamDinhPL_ScanQRCode: ({ id_GiamDinhNPL }) => id_GiamDinhNPL,
    CartonDetail: ({ id_Carton }) => id_Carton,
  },
};
