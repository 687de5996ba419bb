import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { has, is, type NotificationRule } from '../../notification/rules';
import { GatePassSlice } from './slice';
import type { PhieuRaCongId } from './types';

const slices = { Cat_RaCong_Reducer: GatePassSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      Cat_PhieuRaCong: undefined;
      PhieuRaCong_Detail: PhieuRaCongId;
    }
  }
}

const opens: Pick<NotificationRule, 'route' | 'params'> = {
  route: 'PhieuRaCong_Detail',
  params: ({ id }) => ({ id_PhieuXuat_RaCong: id }),
};

export const gatePass: Feature = {
  key: 'approval/gatePass',
  slices,
  notifications: {
    push: [
      { place: 190, fits: has('approval_phieu_ra_cong'), delay: 500, ...opens },
      { place: 220, fits: is('PhieuRaCong_Detail'), delay: 500, ...opens },
    ],
    list: [{ place: 230, fits: is('PhieuRaCong_Detail'), delay: 200, ...opens }],
  },
  routes: {
    Cat_PhieuRaCong: () => import('./screens/GatePasses'),
    PhieuRaCong_Detail: () => import('./screens/GatePass'),
  },
};
