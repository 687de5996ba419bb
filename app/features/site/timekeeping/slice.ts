import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChamCongItem } from './types';

export const ChamCongSlice = featureSlice('ChamCong', {
  /** Records of all employees of a branch on one day. */
  data: emptyPage<ChamCongItem>(),
  /** The user's own records. */
  dataOne: emptyPage<ChamCongItem>(),
});
