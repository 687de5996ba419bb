import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, PREFIX } from '../types';
import type { BoPhanItem, GiaoNhanItem } from './types';

export const DeliverAndReceiveSlice = featureSlice('DeliverAndReceive', PREFIX, 'DELIVER_AND_RECEIVE', {
  listGiaoNhan: emptyPage<GiaoNhanItem>(),
  listChiNhanh: [] as ChiNhanh[],
  listBoPhan: [] as BoPhanItem[],
});
