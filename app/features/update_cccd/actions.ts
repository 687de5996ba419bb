import { actionsOf } from '@/store/actions';

import {
  type CccdCheckReply,
  type CccdCheckRequest,
  type CccdDetail,
  type CccdUpdate,
  PREFIX,
} from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).UpdateCCCDSagas);

type Answer<R> = (reply: R) => void;

export const onCheckQr = action(
  'UPDATE_CCCD_CHECK_QR',
  (data: CccdCheckRequest, onSuccess?: Answer<CccdCheckReply>) => ({ data, onSuccess }),
);
export const updateCCCD = action('UPDATE_CCCD_UPDATE', (data: CccdUpdate, onSuccess?: () => void) => ({
  data,
  onSuccess,
}));
export const getHistory = action('UPDATE_CCCD_HISTORY', (loadMore: boolean = false) => ({ loadMore }));
export const onGetHistoryDetail = action(
  'UPDATE_CCCD_HISTORY_DETAIL',
  (data: { idNhanSu: number }, onSuccess?: Answer<CccdDetail>) => ({ data, onSuccess }),
);
