import { AppImages } from '@/config/AppImages';

import { fromNotification, type NotificationRule } from '../main/notification/rules';
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      GT_NS: ToCome;
      Survey: ToCome;
    }
  }
}

const survey: NotificationRule = { is: ['ADD_SURVEY', 'RESPONSE_IDEA'], route: 'Survey' };
const referral: NotificationRule = {
  has: 'GTNS',
  route: 'GT_NS',
  params: ({ id }) => ({ data: fromNotification({ id }) }),
};

/** Questionnaires and referrals of new staff. */
export const surveys: Feature = {
  key: 'planned/survey',
  functions: [{ id: 21, name: 'Khảo sát', screen: 'Survey', image: AppImages.iconSurvey }],
  notifications: {
    push: [survey, { ...referral, delay: 200 }],
    list: [survey, { ...referral, delay: 500 }],
  },
};
