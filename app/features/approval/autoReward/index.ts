import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { is, type NotificationRule, type NotificationRules } from '../../notification/rules';
import { getRewardDetailTab } from './getRewardDetailTab';
import { AutoRewardSlice } from './slice';
import type { RewardEntry, RunId } from './types';

const slices = { KhenThuong_TuDong_Reducer: AutoRewardSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      KhenThuongTuDong: undefined;
      KhenThuongTuDongDetail: RunId & { routerName?: string };
      KhenThuongTuDongCreate: RunId & { loai: number };
      KhenThuongTuDongUpdate: RunId & RewardEntry;
    }
  }
}

const run: Pick<NotificationRule, 'fits' | 'route' | 'params'> = {
  fits: is('KhenThuong_TuDong'),
  route: 'KhenThuongTuDongDetail',
  params: ({ id_Kttd, soLuong_CaNhan, soLuong_PhongBan, soLuong_DonVi }) => ({
    id_Kttd,
    routerName: getRewardDetailTab(soLuong_CaNhan, soLuong_PhongBan, soLuong_DonVi),
  }),
};

const notifications: NotificationRules = {
  push: [{ place: 230, ...run, delay: 500 }],
  list: [{ place: 240, ...run, delay: 200 }],
};

export const autoReward: Feature = {
  key: 'approval/autoReward',
  slices,
  notifications,
  routes: {
    KhenThuongTuDong: () => import('./screens/Rewards'),
    KhenThuongTuDongDetail: () => import('./screens/Reward'),
    KhenThuongTuDongCreate: () => import('./screens/AddEntry'),
    KhenThuongTuDongUpdate: () => import('./screens/CorrectEntry'),
  },
};
