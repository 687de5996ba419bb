import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChotNuoiPiItem, type NuoiPiItem, PREFIX } from './types';

export const NuoiPiSlice = featureSlice('NuoiPi', PREFIX, 'NUOI_PI', {
  listNuoiPi: emptyPage<NuoiPiItem>(),
  /** The closing to come stands first. */
  listChot: emptyPage<ChotNuoiPiItem>(),
});
