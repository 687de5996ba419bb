import { featureSlice } from '@/store/featureSlice';

import { noPlans } from '../plans/lists';
import type { SurveyPlanItem } from './types';

export const PREFIX = 'app/features/survey/';

export const SurveySlice = featureSlice('Survey', PREFIX, 'SURVEY', noPlans<SurveyPlanItem, 'idSurvey'>());
