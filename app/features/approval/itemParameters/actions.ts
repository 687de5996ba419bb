import type { Reply } from '@/components/documents/replyNotice';

import { ItemParametersSlice } from './slice';
import * as T from './types';

export const { thongSoMaHangReceivedDataSuccess, thongSoMaHangReceivedDataError } =
  ItemParametersSlice.actions;

export interface ListRequest {
  param: T.ThongSoMaHangFilter;
  loadMore: boolean;
}
export const getListThongSoMaHang = (param: T.ThongSoMaHangFilter, loadMore: boolean) => ({
  type: T.GET_LIST_THONG_SO_MA_HANG,
  payload: { param, loadMore },
});

export interface DetailRequest {
  param: { maHang: string };
  onSuccess?: (item: T.ThongSoMaHangItem) => void;
}
export const getThongSoMaHangDetail = (
  param: DetailRequest['param'],
  onSuccess?: DetailRequest['onSuccess'],
) => ({ type: T.GET_THONG_SO_MA_HANG_DETAIL, payload: { param, onSuccess } });

export interface SaveRequest {
  param: T.ThongSoMaHangItem;
  onSuccess?: (reply: Reply) => void;
}
export const putThongSoMaHang = (param: T.ThongSoMaHangItem, onSuccess?: SaveRequest['onSuccess']) => ({
  type: T.PUT_THONG_SO_MA_HANG,
  payload: { param, onSuccess },
});
