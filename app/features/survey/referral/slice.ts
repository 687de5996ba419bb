/*
 * Holds the loaded referrals, starting with an empty page.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { GTNSItem } from './types';

export const ReferralSlice = featureSlice('GT_NS', { data: emptyPage<GTNSItem>() });
