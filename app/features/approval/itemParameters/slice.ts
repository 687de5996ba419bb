import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ThongSoMaHangItem } from './types';

export const ItemParametersSlice = featureSlice('ThongSo_MaHang_', {
  listMaHang: emptyPage<ThongSoMaHangItem>(),
});
