import { AppImages } from '@/config/AppImages';
import type { SlicesState } from '@/store/createReducer';

import type { NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { getRewardDetailTab } from './getRewardDetailTab';
import { rewardKinds } from './kinds';
import { AutoRewardSlice } from './slice';
import type { RewardEntry, RunId } from './types';

const slices = [AutoRewardSlice];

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

const run: NotificationRule = {
  is: ['KhenThuong_TuDong'],
  route: 'KhenThuongTuDongDetail',
  params: ({ id_Kttd, soLuong_CaNhan, soLuong_PhongBan, soLuong_DonVi }) => ({
    id_Kttd,
    routerName: getRewardDetailTab(soLuong_CaNhan, soLuong_PhongBan, soLuong_DonVi),
  }),
};

export const autoReward: Feature = {
  key: 'approval/autoReward',
  slices,
  menus: {
    HomeApproval: [
      {
        place: 12,
        label: 'Khen thưởng tự động',
        imageAssets: AppImages.reward_icon,
        screen: 'KhenThuongTuDong',
      },
    ],
  },
  notifications: { push: [{ ...run, delay: 500 }], list: [{ ...run, delay: 200 }] },
  records: {
    KhenThuongTuDongDetail: ({ id_Kttd }) => id_Kttd,
    KhenThuongTuDongCreate: ({ id_Kttd, loai }) => [id_Kttd, loai],
    KhenThuongTuDongUpdate: entry => [entry.id_Kttd, ...rewardKinds.map(({ id }) => entry[id])],
  },
  routes: {
    KhenThuongTuDong: () => import('./screens/KhenThuongTuDong'),
    KhenThuongTuDongDetail: () => import('./screens/KhenThuongTuDongDetail'),
    KhenThuongTuDongCreate: () => import('./screens/KhenThuongTuDongCreate'),
    KhenThuongTuDongUpdate: () => import('./screens/KhenThuongTuDongUpdate'),
  },
};
