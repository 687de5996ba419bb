/*
 * Registers the watcher for the survey list: `getListSurveyPlan` starts `readPlans`, which is
 * given the request, the held state and the action that writes to it.
 */
import { latest, type WatcherList } from '@/store/watchers';

import { readPlans } from '../plans/lists';
import { getListSurveyPlan } from './actions';
import { askSurveys } from './requests';
import { SurveySlice } from './slice';

export const SurveySagas: WatcherList = [
  latest(
    getListSurveyPlan,
    readPlans({
      slice: SurveySlice,
      held: state => state.SurveyReducer,
      write: SurveySlice.actions.updateSurveyState,
      ask: askSurveys,
      idOf: ({ idSurvey }) => idSurvey,
    }),
  ),
];
