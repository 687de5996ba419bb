import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { LineExport, PlaceQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).QCReportSagas);

export const exportExcel = action(
  'QC_REPORT_EXPORT',
  (params: LineExport, onSuccess?: (path: string) => void) => ({ params, onSuccess }),
);

export const exportHours = action('QC_REPORT_HOUR_EXPORT', (query: PlaceQuery) => query);
