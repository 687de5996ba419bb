import { featureSlice } from '@/store/featureSlice';

import type { Counts } from './types';

export const CuttingQualitySlice = featureSlice('CuttingQuality', {
  /** Counts that were saved, by the lay's ID, as the response may lack them. */
  counted: {} as Record<number, Counts | undefined>,
});
