import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { MonthOfPerson } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).TrafficReportSagas);

export const getReportTrafficLight_Excel = action('QC_TRAFFIC_LIGHT_EXPORT', (data: MonthOfPerson) => data);
/** Like `getReportTrafficLight_Excel`, but with a GET request. No screen sends this yet. */
export const getReportTrafficLight_Excel1 = action(
  'QC_TRAFFIC_LIGHT_EXPORT_1',
  (data: MonthOfPerson) => data,
);
