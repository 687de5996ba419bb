import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

/** Busy flag and error only: the figures go to the screen that asked for them. */
export const BonusSlice = featureSlice('ApprovalRewardDSSX', PREFIX, 'APPROVAL_REWARD_DSSX', {});
