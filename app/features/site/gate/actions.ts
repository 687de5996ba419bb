/*
 * Makes the action that asks for the report, with its sagas imported on demand.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX, type ReportQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).TrackingEmployeeSagas);

export const getReportByListChiNhanh = action(
  'TRACKING_EMPLOYEE_REPORT_LIST_CHI_NHANH',
  (data: ReportQuery, loadMore: boolean) => ({ data, loadMore }),
);
