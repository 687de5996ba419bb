import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { HistoryExportSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).HistoryExportSagas);

export const { historyExportReceivedDataSuccess: historyExportReveivedDataSuccess } =
  HistoryExportSlice.actions;

export const getListHistoryExport = action(
  'GET_LIST_HISTORY_EXPORT',
  (param: T.HistoryFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getHistoryExportDetail = action('GET_HISTORY_EXPORT_DETAIL', (param: T.XuatKhoId) => ({
  param,
}));

export const deleteHistoryExportDetail = action(
  'DELETE_HISTORY_EXPORT_DETAIL',
  (param: T.XuatKhoId, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
