import { AppImages } from '@/config/AppImages';
import { AppStore } from '@/store/AppStore';
import type { SlicesState } from '@/store/createReducer';

import { fields, type NotificationRules, routeNamed } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { texts } from '../texts';
import { billRights, holdsOne } from './rights';
import { BillApprovalSlice } from './slice';
import type { BillType } from './types';

const slices = [BillApprovalSlice];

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

const listOf = (type: BillType, title: string) => ({
  label: title,
  screen: 'ListBill' as const,
  params: { title, type },
  visible: () => holdsOne(AppStore.getState().HomeApprovalReducer.permission, billRights[type].see),
});

const notifications: NotificationRules = {
  push: [
    {
      is: ['PXVT', 'PXTP'],
      route: ({ kind }) => routeNamed(`${kind}Screen`),
      params: fields('id', 'title'),
    },
  ],
  list: [
    {
      is: ['approval'],
      route: ({ data }) => routeNamed(`${data.type}Screen`),
      params: ({ id, noiDung }) => ({ id, title: noiDung }),
    },
  ],
};

export const bills: Feature = {
  key: 'approval/bills',
  slices,
  menus: {
    HomeApproval: [
      { place: 1, ...listOf('PXVT', texts.billSupply), iconName: 'file-tray-stacked' },
      { place: 2, ...listOf('PXTP', texts.billProduct), imageAssets: AppImages.iconProduct },
    ],
  },
  notifications,
  records: { PXVTScreen: ({ id }) => id, PXTPScreen: ({ id }) => id },
  routes: {
    ListBill: () => import('./screens/ListBill'),
    PXVTScreen: () => import('./screens/Bill').then(({ PXVTScreen }) => ({ default: PXVTScreen })),
    PXTPScreen: () => import('./screens/Bill').then(({ PXTPScreen }) => ({ default: PXTPScreen })),
  },
};
