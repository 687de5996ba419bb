/*
 * Declares the action for the survey list, with its sagas behind a dynamic import.
 */
import { actionsOf } from '@/store/actions';

import { pageOfPlans } from '../plans/lists';
import { PREFIX } from './slice';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SurveySagas);

export const getListSurveyPlan = action('SURVEY_GET_LIST', pageOfPlans);
