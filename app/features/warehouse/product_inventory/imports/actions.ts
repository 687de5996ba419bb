import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { ListProductSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ListProductSagas);

export const { listProductReceivedDataSuccess: getDataSuccess } = ListProductSlice.actions;

export const getListMaHang = action('GET_LIST_MA_HANG_START', (param: T.ImportFilter, loadMore: boolean) => ({
  param,
  loadMore,
}));

export const getMaHangDetail = action('GET_MA_HANG_DETAIL_START', (param: T.NhapKhoId) => ({ param }));

export const putMaHangDetail = action(
  'PUT_MA_HANG_DETAIL_START',
  (param: T.ImportUpdate, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const getDataCreateProduct = action(
  'GET_DATA_CREATE_PRODUCT',
  (param: T.CreateFilter, onSuccess: (data: T.CreateData) => void) => ({ param, onSuccess }),
);

export const postDataCreateProduct = action(
  'POST_DATA_CREATE_PRODUCT',
  (param: T.ImportRequest, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
