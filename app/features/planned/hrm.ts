import { AppImages } from '@/config/AppImages';

import type { PageParams, TimelineParams } from '../hrm/types';
import type { Feature } from '../manifest';
import { routeNamed } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      HrmPage: PageParams;
      HrmUserHistory: TimelineParams;
      HrmMyHistory: TimelineParams | undefined;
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
