import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhenThuongTuDongItem, OpenRun } from './types';

export const AutoRewardSlice = featureSlice('KhenThuong_TuDong_', {
  listKhenThuong: emptyPage<KhenThuongTuDongItem>(),
  /** The open run, with the ticks as the user has set them. */
  khenThuongDetail: undefined as OpenRun | undefined,
  /** The open run, with the ticks as loaded. */
  asRead: undefined as OpenRun | undefined,
});
