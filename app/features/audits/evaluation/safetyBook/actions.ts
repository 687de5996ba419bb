import { actionsOf } from '@/store/actions';

import { PREFIX, type ReportQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SafetyBookSagas);

export const onGetPermission = action('GET_PERMISSION');

export const onGetListReport = action('GET_LIST_REPORT', (query: ReportQuery, loadMore: boolean) => ({
  query,
  loadMore,
}));
