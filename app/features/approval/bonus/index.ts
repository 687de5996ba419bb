import type { SlicesState } from '@/store/createReducer';

import { fields, type NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { canShowApprovalRewardDSSX } from '../permissions';
import { texts } from '../texts';
import { BonusSlice } from './slice';

const slices = [BonusSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** Without an id it opens on today. */
      ApprovalDSSX: { ID_KhenThuong?: number | string } | undefined;
    }
  }
}

const toDecide: NotificationRule = {
  has: 'approvalRewardDSSX',
  route: 'ApprovalDSSX',
  params: fields('ID_KhenThuong'),
};

export const bonus: Feature = {
  key: 'approval/bonus',
  slices,
  menus: {
    HomeApproval: [
      {
        place: 6,
        label: texts.approvalRewardCBC,
        iconName: 'medical-outline',
        screen: 'ApprovalDSSX',
        visible: canShowApprovalRewardDSSX,
      },
    ],
  },
  routes: { ApprovalDSSX: () => import('./screens/ApprovalDSSX') },
  notifications: { push: [toDecide], list: [toDecide] },
};
