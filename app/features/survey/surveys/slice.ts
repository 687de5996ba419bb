import { featureSlice } from '@/store/featureSlice';

import { noPlans } from '../plans/lists';
import type { SurveyPlanItem } from './types';

export const SurveySlice = featureSlice('Survey', noPlans<SurveyPlanItem, 'idSurvey'>());
