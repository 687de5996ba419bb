import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { fields, is, type NotificationRules } from '../../notification/rules';
import { BillApprovalSlice } from './slice';
import type { BillType } from './types';

const slices = { BillApprovalReducer: BillApprovalSlice };

interface BillParams {
  id: number | string;
  title?: string;
}

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ListBill: { title: string; type: BillType };
      PXVTScreen: BillParams;
      PXTPScreen: BillParams;
    }
  }
}

const notifications: NotificationRules = {
  push: [
    {
      place: 70,
      fits: is('PXVT', 'PXTP'),
      route: ({ kind }) => `${kind}Screen`,
      params: fields('id', 'title'),
    },
  ],
  list: [
    {
      place: 90,
      fits: is('approval'),
      route: ({ data }) => `${data.type}Screen`,
      params: ({ id, noiDung }) => ({ id, title: noiDung }),
    },
  ],
};

export const bills: Feature = {
  key: 'approval/bills',
  slices,
  notifications,
  routes: {
    ListBill: () => import('./screens/ListBill'),
    PXVTScreen: () => import('./screens/Bill').then(({ PXVTScreen }) => ({ default: PXVTScreen })),
    PXTPScreen: () => import('./screens/Bill').then(({ PXTPScreen }) => ({ default: PXTPScreen })),
  },
};
