import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { NhapKhoTPItem } from './types';

export const ListProductSlice = featureSlice('ListProduct', {
  listNhapKho: emptyPage<NhapKhoTPItem>(),
  listChiNhanh: [] as ChiNhanh[],
});
