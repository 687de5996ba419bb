import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhenThuongTuDongItem, OpenRun } from './types';

export const AutoRewardSlice = featureSlice('KhenThuong_TuDong_', {
  listKhenThuong: emptyPage<KhenThuongTuDongItem>(),
  /** The open run, with the ticks as the user has set them. */
  khenThuongDetail: undefined as OpenRun | undefined,
  /** The open run, with the ticks as loaded. */
  asRead: undefined as OpenRun | undefined,
  /** Both versions of each run opened before, by ID: its ticks are still set when the user returns to it. */
  opened: {} as Record<string, { asRead?: OpenRun; ticked: OpenRun } | undefined>,
});
