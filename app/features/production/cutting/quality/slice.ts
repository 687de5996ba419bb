import { featureSlice } from '@/store/featureSlice';

import type { Counts } from './types';

export const CuttingQualitySlice = featureSlice('CuttingQuality', {
  /** What has been counted, by lay: not every back end tells it again. */
  counted: {} as Record<number, Counts | undefined>,
});
