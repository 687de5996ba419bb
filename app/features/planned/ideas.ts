/*
 * Offers ideas as a function tile and opens `IdeasDetail` for four kinds of notification. Push
 * data carries the id as `id_Ytuong`, list data as `id`; both end up as `{ idea: { id_Ytuong } }`,
 * so the screen gets one shape.
 */
import { AppImages } from '@/config/AppImages';

import type { NotificationRule } from '../main/notification/rules';
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      Ideas_detail_score: ToCome;
      IdeasDetail: ToCome;
    }
  }
}

const idea: NotificationRule = {
  is: ['ADD_IDEA', 'EDIT_IDEA', 'RATE_IDEA', 'COMMENT_IDEA'],
  route: 'IdeasDetail',
};

export const ideas: Feature = {
  key: 'planned/ideas',
  functions: [{ id: 20, name: 'Ý tưởng', screen: 'IdeasDetail', image: AppImages.iconIdea }],
  notifications: {
    push: [{ ...idea, params: ({ id_Ytuong }) => ({ idea: { id_Ytuong } }) }],
    list: [{ ...idea, params: ({ id }) => ({ idea: { id_Ytuong: id } }) }],
  },
};
