import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { canViewOvertime } from '../permissions';
import { texts } from '../texts';
import { OTDetailSlice, OTListSlice } from './slice';
import type { DonViItem } from './types';

const slices = [OTListSlice, OTDetailSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      OTList: undefined;
      /** Without an id it writes a new request. */
      OTDetail: { idThemGio?: number; listDonVi: DonViItem[]; donViID: number | null };
    }
  }
}

export const overtime: Feature = {
  key: 'approval/overtime',
  slices,
  menus: {
    HomeApproval: [
      {
        place: 7,
        label: texts.overtime,
        iconName: 'time-outline',
        screen: 'OTList',
        visible: canViewOvertime,
      },
    ],
  },
  records: { OTDetail: ({ idThemGio }) => idThemGio },
  routes: {
    OTList: () => import('./screens/OTList'),
    OTDetail: () => import('./screens/OTDetail'),
  },
};
