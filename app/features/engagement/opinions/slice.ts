import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DonViItem, ListedOpinion } from './types';

export const SupportCongDoanSlice = featureSlice('SupportCongDoan', {
  listSupportCongDoan: emptyPage<ListedOpinion>(),
  listDonVi: [] as DonViItem[],
});
