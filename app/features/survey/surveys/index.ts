/*
 * Registers surveys with the app: their state slice, screens, menu entry and notifications. The
 * global declarations give the store state and the route parameters their types, so navigation to
 * these screens is checked at compile time.
 */
import type { NotificationRule } from '@/features/main/notification/rules';
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { SurveySlice } from './slice';

/**
 * Serves as a value for the feature and as the source of the `State` type below, so both stay in
 * step.
 */
const slices = [SurveySlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      Survey: undefined;
      SurveyMenuDetail: { idSurvey: number };
      SurveyDetail: { idSurvey: number };
      SurveyReport: { idSurvey: number };
      /** Without an ID, the screen creates a new survey. */
      SurveyAdd: { idSurvey: number } | undefined;
    }
  }
}

const asked: NotificationRule = { is: ['ADD_SURVEY', 'RESPONSE_IDEA'], route: 'Survey' };

/** The personnel office asks, everybody answers. */
export const surveys: Feature = {
  key: 'survey/surveys',
  slices,
  routes: {
    // Each screen's module is imported only when its function is called.
    Survey: () => import('./screens/Survey'),
    SurveyMenuDetail: () => import('./screens/SurveyMenuDetail'),
    SurveyDetail: () => import('./screens/SurveyDetail'),
    SurveyReport: () => import('./screens/SurveyReport'),
    SurveyAdd: () => import('./screens/SurveyAdd'),
  },
  functions: [{ name: 'Khảo sát', screen: 'Survey', image: 'iconSurvey' }],
  notifications: { push: [asked], list: [asked] },
};
