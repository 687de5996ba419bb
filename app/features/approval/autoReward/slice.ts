import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { DISMISS_ERROR, PREFIX } from '../types';
import type { CaNhanChoice, DonViChoice, KhenThuongTuDongItem, PhongBanChoice, RewardEntry } from './types';

export const AutoRewardSlice = loadingSlice(
  'khenThuongTuDong',
  `${PREFIX}KHEN_THUONG_TU_DONG`,
  {
    listKhenThuong: emptyPage<KhenThuongTuDongItem>(),
    khenThuongDetail: {} as Partial<KhenThuongTuDongItem>,
    /** The entries of the open run, with the ticks that the user has set. */
    listKhenThuongCaNhan: [] as RewardEntry[],
    listKhenThuongPhongBan: [] as RewardEntry[],
    listKhenThuongDonVi: [] as RewardEntry[],
    /** Who can be added to a run. */
    listCaNhan: [] as CaNhanChoice[],
    listPhongBan: [] as PhongBanChoice[],
    listDonVi: [] as DonViChoice[],
  },
  DISMISS_ERROR,
);
