import { featureSlice } from '@/store/featureSlice';

import { type KeHoachCatItem, PREFIX } from '../types';

/** The plans last read for a branch and day, and those saved since: a lay is spread for one of them. */
export const CutPlanSlice = featureSlice('CutPlan', PREFIX, 'CUT_PLAN', { plans: [] as KeHoachCatItem[] });

export const CutCreateSlice = featureSlice('CutCreate', PREFIX, 'CUT_CREATE', {});
