/*
 * Offers the Gemba walk as a function tile and opens `GembaWalkDetail` from its notifications.
 * Push and list hold the same `walk` object, so a change to it affects both.
 */
import { AppImages } from '@/config/AppImages';

import { fields, type NotificationRule } from '../main/notification/rules';
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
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
