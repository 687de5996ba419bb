import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { GiamDinhFilter, ReportQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).InspectionSagas);

export const getListInspectionStart = action(
  'GET_LIST_INSPECTION_START',
  (query: GiamDinhFilter, loadMore: boolean) => ({ query, loadMore }),
);

export const getInspectionDetail = action('GET_INSPECTION_DETAIL_START', (query: ReportQuery) => ({ query }));
