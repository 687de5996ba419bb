/*
 * Defines the actions for packing lists and for the exports made from them. The lists and the
 * lines of one list are read into the slice, while the read for a new export and both writes
 * answer through `onSuccess`.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { ExportProductSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ExportProductSagas);

/**
 * Both generators in the sagas store their results with this, under its new name.
 */
export const { exportProductReceivedDataSuccess: exportProductGetDataSuccess } = ExportProductSlice.actions;

export const getListPackingListXuat = action(
  'GET_LIST_PACKINGLIST_XUAT',
  (param: T.PackingListFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getPackingListXuatDetail = action('GET_PACKINGLIST_XUAT_DETAIL', (param: T.PackingListId) => ({
  param,
}));

/**
 * Takes the same type of `param` as the read above: it says which list is meant and carries none
 * of its lines.
 */
export const putPackingListXuatDetail = action(
  'PUT_PACKINGLIST_XUAT_DETAIL',
  (param: T.PackingListId, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const getDataCreateExportProduct = action(
  'GET_DATA_CREATE_EXPORT_PRODUCT',
  (param: T.ExportFilter, onSuccess: (data: T.ExportData) => void) => ({ param, onSuccess }),
);

export const postCreateExportProduct = action(
  'POST_DATA_CREATE_EXPORT_PRODUCT',
  (param: T.ExportRequest, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
