import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX } from '../types';
import type { ThongSoMaHangItem } from './types';

export const ItemParametersSlice = featureSlice('ItemParameters', PREFIX, 'THONG_SO_MA_HANG', {
  listMaHang: emptyPage<ThongSoMaHangItem>(),
});
