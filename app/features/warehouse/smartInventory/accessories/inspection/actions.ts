import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { InspectionFilter } from './requests';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).InspectionSagas);

export const getListInspection = action(
  'GET_LIST_INSPECTION',
  (query: InspectionFilter, loadMore: boolean) => ({ query, loadMore }),
);
