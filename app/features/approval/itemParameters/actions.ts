import type { Reply } from '@/components/documents/replyNotice';

import { ItemParametersSlice } from './slice';
import * as T from './types';

export const { thongSoMaHangReceivedDataSuccess, thongSoMaHangReceivedDataError } =
  ItemParametersSlice.actions;

export const getListThongSoMaHang = (param: T.ThongSoMaHangFilter, loadMore: boolean) => ({
  type: T.GET_LIST_THONG_SO_MA_HANG,
  payload: { param, loadMore },
});

export const getThongSoMaHangDetail = (
  param: { maHang: string },
  onSuccess?: (item: T.ThongSoMaHangItem) => void,
) => ({ type: T.GET_THONG_SO_MA_HANG_DETAIL, payload: { param, onSuccess } });

export const putThongSoMaHang = (param: T.ThongSoMaHangItem, onSuccess?: (reply: Reply) => void) => ({
  type: T.PUT_THONG_SO_MA_HANG,
  payload: { param, onSuccess },
});
