import { featureSlice } from '@/store/featureSlice';

/** Busy flag and error only: the figures go to the screen that asked for them. */
export const BonusSlice = featureSlice('ApprovalRewardDSSX', {});
