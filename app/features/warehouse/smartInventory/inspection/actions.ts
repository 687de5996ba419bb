import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { InspectionSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).InspectionSagas);

export const { inspectionReceivedDataSuccess } = InspectionSlice.actions;

export const getListInspectionStart = action(
  'GET_LIST_INSPECTION_START',
  (param: T.GiamDinhFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getInspectionDetail = action(
  'GET_INSPECTION_DETAIL_START',
  (param: T.GiamDinhNPLId & { search: string }) => ({ param }),
);

/** Sends the rolls of a report to be inspected. */
export const postInspectionDetail = action(
  'POST_INSPECTION_DETAIL_START',
  (param: T.GiamDinhUpdate, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

/** Binds the label that was stuck on a roll to it. */
export const putInspectionDetail = action(
  'PUT_INSPECTION_DETAIL_START',
  (param: T.QRCodeBinding, onSuccess?: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const getPackingListItemDetail = action(
  'GET_PACKINGLIST_ITEM_DETAIL_START',
  (param: T.ItemDetailId) => ({ param }),
);

export const deleteQRCodeItem = action(
  'DELETE_QRCODE_PACKINGLIST_ITEM_DETAIL',
  (param: T.ItemDetailId, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
