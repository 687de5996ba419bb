/*
 * Offers questionnaires as a function tile and opens `Survey` from their notifications, by one
 * rule that push and list share.
 */
import { AppImages } from '@/config/AppImages';

import type { NotificationRule } from '../main/notification/rules';
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      Survey: ToCome;
    }
  }
}

/**
 * `RESPONSE_IDEA` belongs here in spite of its name.
 */
const survey: NotificationRule = { is: ['ADD_SURVEY', 'RESPONSE_IDEA'], route: 'Survey' };

/** Questionnaires. */
export const surveys: Feature = {
  key: 'planned/survey',
  functions: [{ id: 21, name: 'Khảo sát', screen: 'Survey', image: AppImages.iconSurvey }],
  notifications: { push: [survey], list: [survey] },
};
