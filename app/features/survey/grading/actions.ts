import { actionsOf } from '@/store/actions';

import { pageOfPlans } from '../plans/lists';
import { PREFIX } from './slice';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).EmpGradingSagas);

export const getListEmpGradingPlan = action('EMP_GRADING_GET_LIST', pageOfPlans);

/** Both days as "YYYYMMDD". */
export const onExportReportEmpGrading = action('EMP_GRADING_EXPORT_REPORT', (from: string, to: string) => ({
  from,
  to,
}));
