/*
 * Holds the feature's state: the pages of past updates, empty at first.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { CccdHistoryEntry } from './types';

export const UpdateCCCDSlice = featureSlice('UpdateCCCD', {
  data_history: emptyPage<CccdHistoryEntry>(),
});
