/*
 * Holds the two lists of items, each with its own pages, both empty at first.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { BtpMaHangItem } from './types';

export const CuttingBtpSlice = featureSlice('CuttingBtp', {
  waiting: emptyPage<BtpMaHangItem>(),
  matched: emptyPage<BtpMaHangItem>(),
});
