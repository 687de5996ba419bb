import { AppImages } from '@/config/AppImages';
import { hasRight } from '@/utils/PermissionHelpers';

import { fields, type NotificationRule } from '../main/notification/rules';
import type { Feature } from '../manifest';
import { texts as reports } from '../report/texts';

declare global {
  namespace App {
    interface Routes {
      HomeSupport_CongDoan: ToCome;
      SupportCD_Create: ToCome;
      SupportCD_Detail: ToCome;
      GembaWalkDetail: ToCome;
      GembaWalkTab: ToCome;
    }
  }
}

const walk: NotificationRule = { is: ['gembaWalk'], route: 'GembaWalkDetail', params: fields('id') };

export const gemba: Feature = {
  key: 'planned/gemba',
  functions: [{ id: 22, name: 'Gemba walk', screen: 'GembaWalkTab', image: AppImages.gembaWalk_icon }],
  menus: {
    Report: [
      {
        ...{ place: 13, label: reports.tongHopYKien, iconSet: 'fa5', iconName: 'people-arrows' },
        ...{ screen: 'HomeSupport_CongDoan', visible: hasRight('xem_tong_hop_y_kien_nguoi_lao_dong') },
      },
    ],
  },
  notifications: { push: [walk], list: [walk] },
};
