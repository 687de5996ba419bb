/*
 * Defines the action for the grading report; the sagas are imported only when their loader is
 * called.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).EmpGradingSagas);

/** Both days as "YYYYMMDD". */
export const onExportReportEmpGrading = action('EMP_GRADING_EXPORT_REPORT', (from: string, to: string) => ({
  from,
  to,
}));
