import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChamCongItem } from './types';

export const ChamCongSlice = featureSlice('ChamCong', {
  /** Everybody's of a branch on a day. */
  data: emptyPage<ChamCongItem>(),
  /** One's own. */
  dataOne: emptyPage<ChamCongItem>(),
});
