import { featureSlice } from '@/store/featureSlice';

import { noPlans } from '../plans/lists';
import type { EmpGradingPlanItem } from './types';

export const PREFIX = 'app/features/emp_grading/';

export const EmpGradingSlice = featureSlice(
  'EmpGrading',
  PREFIX,
  'EMP_GRADING',
  noPlans<EmpGradingPlanItem, 'idEmpGrading'>(),
);
