/*
 * Creates the slice for the grading plans, starting from empty lists.
 */
import { featureSlice } from '@/store/featureSlice';

import { noPlans } from '../plans/lists';
import type { EmpGradingPlanItem } from './types';

export const EmpGradingSlice = featureSlice('EmpGrading', noPlans<EmpGradingPlanItem, 'idEmpGrading'>());
