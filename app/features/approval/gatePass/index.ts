import { AppImages } from '@/config/AppImages';
import type { SlicesState } from '@/store/createReducer';

import type { NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { GatePassSlice } from './slice';
import type { PhieuRaCongId } from './types';

const slices = [GatePassSlice];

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
  menus: {
    HomeApproval: [
      {
        place: 13,
        label: 'Phiếu xuất ra cổng',
        imageAssets: AppImages.iconSmartGuard,
        screen: 'Cat_PhieuRaCong',
      },
    ],
  },
  notifications: {
    push: [
      { has: 'approval_phieu_ra_cong', delay: 500, ...opens },
      { is: ['PhieuRaCong_Detail'], delay: 500, ...opens },
    ],
    list: [{ is: ['PhieuRaCong_Detail'], delay: 200, ...opens }],
  },
  routes: {
    Cat_PhieuRaCong: () => import('./screens/Cat_PhieuRaCong'),
    PhieuRaCong_Detail: () => import('./screens/PhieuRaCong_Detail'),
  },
};
