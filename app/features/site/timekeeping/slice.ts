import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChamCongItem, PREFIX } from './types';

export const ChamCongSlice = featureSlice('ChamCong', PREFIX, 'CHAM_CONG', {
  /** Everybody's of a branch on a day. */
  data: emptyPage<ChamCongItem>(),
  /** One's own. */
  dataOne: emptyPage<ChamCongItem>(),
});
