import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { GatePassSlice } from './slice';
import * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).GatePassSagas);

export const { catPhieuXuatRaCongReceivedDataSuccess } = GatePassSlice.actions;

export const getListPhieuXuatRaCong = action(
  'GET_LIST_PHIEU_XUAT_RA_CONG',
  (param: T.PhieuRaCongFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getPhieuXuatRaCongDetail = action('GET_PHIEU_XUAT_RA_CONG_DETAIL', (param: T.PhieuRaCongId) => ({
  param,
}));

export const putPhieuXuatRaCongDetail = action(
  'PUT_PHIEU_XUAT_RA_CONG_DETAIL',
  (param: T.PhieuRaCongDecision, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
