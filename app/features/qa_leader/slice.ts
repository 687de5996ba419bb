/*
 * Creates the feature's slice, in which causes and solutions start out empty.
 */
import { featureSlice } from '@/store/featureSlice';

import { type CauseSolution, PREFIX } from './types';

export const QALeaderSlice = featureSlice('QALeader', PREFIX, 'QA_LEADER', {
  nguyenNhan_GiaiPhap: [] as CauseSolution[],
});
