import { featureSlice } from '@/store/featureSlice';

import type { KeHoachCatItem } from '../types';

/** Plans last loaded for a branch and day, and those saved since. The screens for lays find their plan here. */
export const CutPlanSlice = featureSlice('CutPlan', { plans: [] as KeHoachCatItem[] });

export const CutCreateSlice = featureSlice('CutPlanCreate', {}, { creators: 'CutCreate' });
