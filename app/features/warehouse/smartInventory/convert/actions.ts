import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import type { CodeQuery, RollToIssue } from '../documents/types';
import { PREFIX } from '../types';
import { ConvertSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ConvertSagas);

export const { convertReceivedDataSuccess } = ConvertSlice.actions;

export const getListBillConvert = action(
  'GET_LIST_BILL_CONVERT',
  (param: T.PhieuXuatChuyenFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getBillConvertDetail = action('GET_BILL_CONVERT_DETAIL', (param: T.PhieuXuatChuyenId) => ({
  param,
}));

export const deletePackingListItemDetail = action(
  'DELETE_PACKINGLIST_ITEM_DETAIL',
  (param: T.TransferredRoll, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const getPackingListItemWithQRCode = action(
  'GET_PACKINGLIST_ITEM_WITH_QRCODE',
  (param: CodeQuery, onSuccess: (reply: { result: RollToIssue[] }) => void) => ({ param, onSuccess }),
);

export const postListPackingListItem = action(
  'POST_LIST_PACKINGLIST_ITEM',
  (param: T.AddedRolls, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
