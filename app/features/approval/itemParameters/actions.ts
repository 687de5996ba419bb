import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { ItemParametersSlice } from './slice';
import * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ItemParametersSagas);

export const { thongSoMaHangReceivedDataSuccess, thongSoMaHangReceivedDataError } =
  ItemParametersSlice.actions;

export const getListThongSoMaHang = action(
  'GET_LIST_THONG_SO_MA_HANG',
  (param: T.ThongSoMaHangFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getThongSoMaHangDetail = action(
  'GET_THONG_SO_MA_HANG_DETAIL',
  (param: { maHang: string }, onSuccess?: (item: T.ThongSoMaHangItem) => void) => ({ param, onSuccess }),
);

export const putThongSoMaHang = action(
  'PUT_THONG_SO_MA_HANG',
  (param: T.ThongSoMaHangItem, onSuccess?: (reply: Reply) => void) => ({ param, onSuccess }),
);
