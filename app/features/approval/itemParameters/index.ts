import { AppImages } from '@/config/AppImages';
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { ItemParametersSlice } from './slice';

const slices = [ItemParametersSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ThongSo_MaHang: undefined;
      ThongSoDetail: { maHang: string };
    }
  }
}

export const itemParameters: Feature = {
  key: 'approval/itemParameters',
  slices,
  menus: {
    HomeApproval: [
      {
        place: 11,
        label: 'Cập nhật thông số mã hàng',
        imageAssets: AppImages.kho_setting,
        screen: 'ThongSo_MaHang',
      },
    ],
  },
  routes: {
    ThongSo_MaHang: () => import('./screens/ThongSo_MaHang'),
    ThongSoDetail: () => import('./screens/ThongSoDetail'),
  },
};
