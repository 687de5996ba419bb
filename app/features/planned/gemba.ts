import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';
import { fields, type NotificationRule } from '../notification/rules';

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
  notifications: { push: [walk], list: [walk] },
};
