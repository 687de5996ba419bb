import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DonViItem, ListedOpinion } from './types';

export const PREFIX = 'support/';

export const SupportCongDoanSlice = featureSlice('SupportCongDoan', PREFIX, 'SUPPORT_CONG_DOAN', {
  listSupportCongDoan: emptyPage<ListedOpinion>(),
  listDonVi: [] as DonViItem[],
});
