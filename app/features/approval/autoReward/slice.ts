import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhenThuongTuDongItem, OpenRun } from './types';

export const AutoRewardSlice = featureSlice('KhenThuong_TuDong_', {
  listKhenThuong: emptyPage<KhenThuongTuDongItem>(),
  /** Its entries have the ticks that the user has set. */
  khenThuongDetail: undefined as OpenRun | undefined,
  /** The same run with the ticks it was read with. */
  asRead: undefined as OpenRun | undefined,
});
