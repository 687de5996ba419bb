import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type CccdHistoryEntry, PREFIX } from './types';

export const UpdateCCCDSlice = featureSlice('UpdateCCCD', PREFIX, 'UPDATE_CCCD', {
  data_history: emptyPage<CccdHistoryEntry>(),
});
