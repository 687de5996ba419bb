import { featureSlice } from '@/store/featureSlice';

import type { KeHoachCatItem } from '../types';

/** The plans last read for a branch and day, and those saved since: a lay is spread for one of them. */
export const CutPlanSlice = featureSlice('CutPlan', { plans: [] as KeHoachCatItem[] });

export const CutCreateSlice = featureSlice('CutPlanCreate', {}, { creators: 'CutCreate' });
