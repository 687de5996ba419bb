import { BonusSlice } from './slice';
import * as T from './types';

export const {
  requestingApprovalRewardDSSXStart: approvalRewardDSSXRequestingStart,
  requestingApprovalRewardDSSXStop: approvalRewardDSSXRequestingStop,
  showApprovalRewardDSSXError,
  dismissApprovalRewardDSSXMessage,
} = BonusSlice.actions;

type OnReply = (reply: T.BonusReply) => void;

export const getCBCRewardData = (ngay: string, onSuccess?: OnReply) => ({
  type: T.REWARD_DSSX_GET_DATA,
  payload: { ngay, onSuccess },
});

export const getCBCRewardDataByID = (ID_KhenThuong: number | string, onSuccess?: OnReply) => ({
  type: T.REWARD_DSSX_GET_DATA_BY_ID,
  payload: { ID_KhenThuong, onSuccess },
});

export const updateCBCRewardData = (id: number, trangThai: number, onSuccess?: () => void) => ({
  type: T.REWARD_DSSX_UPDATE_DATA,
  payload: { id, trangThai, onSuccess },
});
