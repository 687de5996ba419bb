import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { BonusSlice } from './slice';
import * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).BonusSagas);

export const {
  requestingApprovalRewardDSSXStart: approvalRewardDSSXRequestingStart,
  requestingApprovalRewardDSSXStop: approvalRewardDSSXRequestingStop,
  showApprovalRewardDSSXError,
  dismissApprovalRewardDSSXMessage,
} = BonusSlice.actions;

type OnReply = (reply: T.BonusReply) => void;

export const getCBCRewardData = action('REWARD_DSSX_GET_DATA', (ngay: string, onSuccess?: OnReply) => ({
  ngay,
  onSuccess,
}));

export const getCBCRewardDataByID = action(
  'REWARD_DSSX_GET_DATA_BY_ID',
  (ID_KhenThuong: number | string, onSuccess?: OnReply) => ({ ID_KhenThuong, onSuccess }),
);

export const updateCBCRewardData = action(
  'REWARD_DSSX_UPDATE_DATA',
  (id: number, trangThai: number, onSuccess?: () => void) => ({ id, trangThai, onSuccess }),
);
