import { featureSlice } from '@/store/featureSlice';

import type { DonViItem, KhuVucItem } from './types';

/** Units and their areas, which hardly change: loaded once, and kept until the user signs out. */
export const GembaDetailSlice = featureSlice('GembaDetail', {
  lstDonVi: [] as DonViItem[],
  lstKhuVuc: [] as KhuVucItem[],
});

export const { updateGembaDetailState } = GembaDetailSlice.actions;
