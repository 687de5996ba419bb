/*
 * Sets up the state for the fund's two paged lists, each starting as an empty page.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChotNuoiPiItem, NuoiPiItem } from './types';

export const NuoiPiSlice = featureSlice('NuoiPi_', {
  listNuoiPi: emptyPage<NuoiPiItem>(),
  /** The pending closing comes first. */
  listChot: emptyPage<ChotNuoiPiItem>(),
});
