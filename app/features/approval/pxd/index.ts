import { AppImages } from '@/config/AppImages';
import type { SlicesState } from '@/store/createReducer';

import type { NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { texts } from '../texts';
import { PXDSlice } from './slice';
import type { PXDId } from './types';

const slices = [PXDSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      PXD_ExportBill: undefined;
      PXD_ExportBillDetail: PXDId;
    }
  }
}

const bill: NotificationRule = {
  route: 'PXD_ExportBillDetail',
  params: ({ id }) => ({ id_PhieuXuat: id }),
};

export const pxd: Feature = {
  key: 'approval/pxd',
  slices,
  menus: {
    HomeApproval: [
      {
        place: 10,
        label: texts.approvalPXD_TB,
        imageAssets: AppImages.iconInventory,
        screen: 'PXD_ExportBill',
      },
    ],
  },
  notifications: {
    push: [{ has: 'phieuxuatden', ...bill }],
    list: [{ is: ['phieuxuatden'], ...bill, delay: 200 }],
  },
  routes: {
    PXD_ExportBill: () => import('./screens/PXD_ExportBill'),
    PXD_ExportBillDetail: () => import('./screens/PXD_ExportBillDetail'),
  },
};
