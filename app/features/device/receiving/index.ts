import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { ReceivingSlice } from './slice';

const slices = [ReceivingSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      BienBanTiepNhan: undefined;
      BienBanTiepNhanCreate: undefined;
      BienBanTiepNhan_AddDevice: undefined;
      BienBanTiepNhanDetail: { id_BienBan: number };
      ScanQRCode_AddDevice_ToBienBan: { id_BienBan: number };
    }
  }
}

/** Deliveries of machines that a branch takes over; each machine is scanned by its tag. */
export const receiving: Feature = {
  key: 'device/receiving',
  slices,
  routes: {
    BienBanTiepNhan: () => import('./screens/BienBanTiepNhan'),
    BienBanTiepNhanCreate: () => import('./screens/BienBanTiepNhanCreate'),
    BienBanTiepNhan_AddDevice: () => import('./screens/BienBanTiepNhan_AddDevice'),
    BienBanTiepNhanDetail: () => import('./screens/BienBanTiepNhanDetail'),
    ScanQRCode_AddDevice_ToBienBan: () => import('./screens/ScanQRCode_AddDevice_ToBienBan'),
  },
  menus: {
    LocationDevice: [
      {
        place: 10,
        label: 'Biên bản tiếp nhận',
        iconName: 'document-text-outline',
        screen: 'BienBanTiepNhan',
      },
    ],
  },
};
