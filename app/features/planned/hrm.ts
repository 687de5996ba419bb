import { AppImages } from '@/config/AppImages';
import { navigate } from '@/navigation/NavigationService';
import { AppStore } from '@/store/AppStore';

import type { Feature } from '../manifest';
import { routeNamed } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      Hrm: ToCome;
      HrmChatDetail: ToCome;
      HrmChatList: ToCome;
      HrmDetail: ToCome;
    }
  }
}

export const hrm: Feature = {
  key: 'planned/hrm',
  functions: [
    { id: 16, name: 'Nhân sự', screen: 'Hrm', image: AppImages.iconHrm },
    { id: 19, name: 'Trò chuyện', screen: 'HrmChatList', image: AppImages.iconChat },
  ],
  openTile: {
    HrmDetail: () =>
      navigate('HrmDetail', { data: { maNSID: AppStore.getState().AuthReducer.user?.maNSID } }),
  },
  notifications: {
    push: [
      {
        has: 'HRM_',
        when: ({ data }) => String(data.dataRoute).includes('HrmChatDetail'),
        route: ({ data }) => routeNamed(data.dataRoute),
        params: ({ roomName, idGroup, countMember }) => ({
          nameRoom: roomName,
          roomID: idGroup,
          countMember,
        }),
        delay: 500,
      },
      { has: 'HRM_', route: 'Hrm', params: ({ dataRoute }) => ({ data: { dataRoute } }), delay: 1000 },
    ],
    list: [{ has: 'HRM_', route: 'Hrm', params: ({ maNS, dataRoute }) => ({ data: { maNS, dataRoute } }) }],
  },
};
