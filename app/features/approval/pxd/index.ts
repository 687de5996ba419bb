import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { has, is, type NotificationRules } from '../../notification/rules';
import { PXDSlice } from './slice';
import type { PXDId } from './types';

const slices = { PXD_ExportBillReducer: PXDSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      PXD_ExportBill: undefined;
      PXD_ExportBillDetail: PXDId;
    }
  }
}

const bill = {
  route: 'PXD_ExportBillDetail',
  params: ({ id }: Record<string, unknown>) => ({ id_PhieuXuat: id }),
};

const notifications: NotificationRules = {
  push: [{ place: 140, fits: has('phieuxuatden'), ...bill }],
  list: [{ place: 220, fits: is('phieuxuatden'), ...bill, delay: 200 }],
};

export const pxd: Feature = {
  key: 'approval/pxd',
  slices,
  notifications,
  routes: {
    PXD_ExportBill: () => import('./screens/PXDExportBills'),
    PXD_ExportBillDetail: () => import('./screens/PXDExportBill'),
  },
};
