import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { PXDSlice } from './slice';
import * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PXDSagas);

export const { PXD_ExportBillReceivedDataSuccess } = PXDSlice.actions;

export const getListPXD_ExportBillStart = action(
  'GET_LIST_PXD_EXPORT_BILL_START',
  (param: T.PXDQuery, loadMore: boolean) => ({ param, loadMore }),
);

export const getPXD_ExportBillDetail = action('GET_PXD_EXPORT_BILL_DETAIL', (param: T.PXDId) => ({ param }));

export const putPXD_ExportBillDetail = action(
  'PUT_PXD_EXPORT_BILL_DETAIL',
  (param: T.PXDDecision, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
