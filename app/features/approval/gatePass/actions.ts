import type { Reply } from '@/components/documents/replyNotice';

import { GatePassSlice } from './slice';
import * as T from './types';

export const { catPhieuXuatRaCongReceivedDataSuccess } = GatePassSlice.actions;

export const getListPhieuXuatRaCong = (param: T.PhieuRaCongFilter, loadMore: boolean) => ({
  type: T.GET_LIST_PHIEU_XUAT_RA_CONG,
  payload: { param, loadMore },
});

export const getPhieuXuatRaCongDetail = (param: T.PhieuRaCongId) => ({
  type: T.GET_PHIEU_XUAT_RA_CONG_DETAIL,
  payload: { param },
});

export const putPhieuXuatRaCongDetail = (
  param: T.PhieuRaCongDecision,
  onSuccess: (reply: Reply) => void,
) => ({
  type: T.PUT_PHIEU_XUAT_RA_CONG_DETAIL,
  payload: { param, onSuccess },
});
