import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { ExportedCheck } from './report';
import type { ListedChecks } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ChecksSagas);

export const get_ListKiemTraByDonViID = action(
  'QA_LEADER_LIST_KIEMTRA',
  (data: ListedChecks, loadMore: boolean) => ({ data, loadMore }),
);

export const getReportQALeader_Excel = action('QA_LEADER_REPORT_XLS', (check: ExportedCheck) => ({ check }));
