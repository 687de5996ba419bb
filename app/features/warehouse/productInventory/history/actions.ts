/*
 * Declares the action that asks for exported goods; its sagas are imported dynamically, not with
 * this module.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { HistoryFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).HistoryExportSagas);

export const getListHistoryExport = action(
  'GET_LIST_HISTORY_EXPORT',
  (query: HistoryFilter, loadMore: boolean) => ({ query, loadMore }),
);
