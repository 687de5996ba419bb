import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { BoPhanItem, GiaoNhanItem } from './types';

export const DeliverAndReceiveSlice = featureSlice('DeliverAndReceive', {
  listGiaoNhan: emptyPage<GiaoNhanItem>(),
  listChiNhanh: [] as ChiNhanh[],
  listBoPhan: [] as BoPhanItem[],
});
