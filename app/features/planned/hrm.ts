import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';
import { routeNamed } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      HrmDetail: ToCome;
      HrmChatDetail: ToCome;
      HrmChatList: ToCome;
    }
  }
}

export const hrm: Feature = {
  key: 'planned/hrm',
  functions: [{ id: 19, name: 'Trò chuyện', screen: 'HrmChatList', image: AppImages.iconChat }],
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
    ],
  },
};
