import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { fields, has, type NotificationRule } from '../../notification/rules';
import { BonusSlice } from './slice';

const slices = { ApprovalRewardDSSXReducer: BonusSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** Without an id it opens on today. */
      ApprovalDSSX: { ID_KhenThuong?: number | string } | undefined;
    }
  }
}

const toDecide = (place: number): NotificationRule => ({
  place,
  fits: has('approvalRewardDSSX'),
  route: 'ApprovalDSSX',
  params: fields('ID_KhenThuong'),
});

export const bonus: Feature = {
  key: 'approval/bonus',
  slices,
  routes: { ApprovalDSSX: () => import('./screens/DayBonus') },
  notifications: { push: [toDecide(100)], list: [toDecide(140)] },
};
